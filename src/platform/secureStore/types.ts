export interface Credentials {
  username: string;
  password: string;
}

/**
 * Encrypted store of the phone (the keychain). It stores single values by key, and credentials by
 * the name of their service.
 */
export interface SecureStore {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
  getCredentials(service: string): Promise<Credentials | null>;
  setCredentials(service: string, credentials: Credentials): Promise<void>;
  removeCredentials(service: string): Promise<void>;
}
