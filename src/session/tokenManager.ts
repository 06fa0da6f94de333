import { getCurrentUnix } from '@/core/clock';
import { LAUNCHED_BEFORE_KEY, SECURE_TOKEN } from '@/core/storageKeys';
import { openStorage, storage } from '@/platform/storage';
import { type AuthToken, parseToken } from './authToken';
import { RefreshManager, RenewalFailed } from './refreshManager';
import { SecureStorage } from './secureStorage';

/** Seconds before its end from which an access token is renewed. */
const refreshOffset = 300;

/** Holds the signed-in guest's token: in memory, in the keychain, renewed before it ends. */
class Manager {
  private token: AuthToken | null = null;
  private refreshManager = new RefreshManager();
  private onAuthorized: ((uuid: string) => void | Promise<void>) | null = null;
  private onRefreshTokenInvalid: (() => void) | null = null;
  private onSignedIn: (() => void) | null = null;
  /** One change of the keychain after the other: a late write must not undo a removal. */
  private keychain: Promise<void> = Promise.resolve();

  constructor() {
    // Whatever the renewal's answer leaves out still holds: it is the same guest.
    this.refreshManager.addOnNewTokensListener(async token => {
      await this.hold({
        ...token,
        uuid: token.uuid || this.getUUID(),
        refreshToken: token.refreshToken || this.token?.refreshToken,
      });
    });
  }

  setOnAuthorizedListener(listener: (uuid: string) => void | Promise<void>) {
    this.onAuthorized = listener;
  }

  /** Also tells of a refusal that came before anybody listened. */
  setOnRefreshTokenInvalidListener(listener: () => void) {
    this.onRefreshTokenInvalid = listener;
    if (this.isRefused()) listener();
  }

  /** Tells of each sign-in, and not of renewals. */
  setOnSignedInListener(listener: () => void) {
    this.onSignedIn = listener;
  }

  storeTokenInSecureStorage(token: AuthToken) {
    return this.changeKeychain(async () => {
      await SecureStorage.setItem(SECURE_TOKEN, JSON.stringify(token));
      storage.set(LAUNCHED_BEFORE_KEY, 'true');
    });
  }

  async fetchTokenFromSecureStorage() {
    // What is held is at least as new as what the keychain has taken.
    if (this.token) return;
    // The key-value entry of the same name is the plain user id: it stays where it is.
    const isToken = (text: string) => parseToken(text) !== null;
    const stored = await SecureStorage.getItem(SECURE_TOKEN, isToken).catch(() => null);
    const token = stored && parseToken(stored);
    // Meanwhile the guest may have signed in, or another start of the app have read it.
    if (token && !this.token) await this.setToken(token, false);
  }

  async onLogout() {
    this.token = null;
    this.refreshManager.reset();
    await this.removeTokenFromSecureStorage();
  }

  removeTokenFromSecureStorage() {
    return this.changeKeychain(async () => {
      // Until the keychain has given the token up, every start is a first one and drops it.
      storage.remove(LAUNCHED_BEFORE_KEY);
      await SecureStorage.removeItem(SECURE_TOKEN);
      storage.set(LAUNCHED_BEFORE_KEY, 'true');
    });
  }

  /** The guest has signed in, or is back from the keychain. */
  async setToken(token: AuthToken | null, store = true) {
    if (!token) return;
    this.refreshManager.forgetRenewal();
    this.refreshManager.resetRefreshTokenExpired();
    // Whichever way the guest has signed in again, what waits for it may go on.
    if (!(await this.hold(token, store))) return;
    await this.onReAuthenticate();
    this.onSignedIn?.();
  }

  /** False when the guest has signed out while the keychain was busy. */
  private async hold(token: AuthToken, store = true) {
    this.token = token;
    if (store) await this.storeTokenInSecureStorage(token);
    if (this.token !== token) return false;
    await this.onAuthorized?.(token.uuid ?? '');
    return true;
  }

  /** A keychain outlives the app: the first start of an installation begins signed out. */
  async init() {
    // While an earlier version's entries are not all here, nobody knows whether this is the first.
    const isWhole = (await openStorage()) ?? true;
    return !isWhole || storage.get(LAUNCHED_BEFORE_KEY) === 'true'
      ? this.fetchTokenFromSecureStorage()
      : this.removeTokenFromSecureStorage();
  }

  /** For code that runs without the app's start, which restores the token otherwise. */
  async load() {
    // A removal that still runs must not be overtaken.
    await this.keychain;
    if (!this.token) await this.init();
  }

  getAccessToken = () => this.token?.accessToken ?? null;
  getTokenExpiry = () => this.token?.expiryDate ?? null;
  hasToken = () => this.token !== null;
  getUUID = () => this.token?.uuid || null;
  /** The guest has to sign in again. */
  isRefused = () => this.refreshManager.isRefreshTokenExpired();
  isAuthorized = () => this.hasToken() && !this.isRefused();

  setRefreshTokenExpired() {
    this.refreshManager.setRefreshTokenExpired();
    this.onRefreshTokenInvalid?.();
  }

  /** The guest has signed in again: what waited goes out with the new token. */
  async onReAuthenticate() {
    this.refreshManager.resetRefreshTokenExpired();
    await this.refreshManager.processAllRefreshCompleteListeners();
  }

  /**
   * Returns true when the caller has waited for a new access token, and false when none was needed. `force`:
   * the service has rejected the current one. Throws immediately while the guest's sign-in has expired.
   */
  async refreshIfNeeded(force = false): Promise<boolean> {
    if (!this.token) return false;
    if (this.isRefused()) {
      this.onRefreshTokenInvalid?.();
      throw new RenewalFailed(true);
    }
    const current = this.token.refreshToken;
    if (!current) {
      if (!force) return false;
      // Only the guest can replace an access token that has no refresh token.
      this.setRefreshTokenExpired();
      throw new RenewalFailed(true);
    }
    if (this.refreshManager.isRefreshing()) return this.park();
    if (!force && !this.isElligableForRefresh()) return false;
    try {
      await this.refreshManager.refresh(current);
      return true;
    } catch (error) {
      if (error instanceof RenewalFailed && error.refused) this.setRefreshTokenExpired();
      // The guest has signed in again while it ran.
      else if (this.token && this.token.refreshToken !== current) return true;
      throw error;
    }
  }

  isElligableForRefresh() {
    const expiryDate = this.getTokenExpiry();
    return !expiryDate || getCurrentUnix() > expiryDate - refreshOffset;
  }

  private park() {
    return new Promise<boolean>((resolve, reject) =>
      this.refreshManager.addOnRefreshCompleteListenerOnce({
        resume: () => resolve(true),
        drop: reject,
      }),
    );
  }

  /** A keychain that refuses leaves the guest signed in for this run. */
  private changeKeychain(change: () => Promise<void>) {
    this.keychain = this.keychain.then(change).catch(() => {});
    return this.keychain;
  }
}

export const TokenManager = new Manager();
