import { getCurrentUnix } from '@/core/clock';
import { LAUNCHED_BEFORE_KEY, SECURE_TOKEN } from '@/core/storageKeys';
import { openStorage, storage } from '@/platform/storage';
import { type AuthToken, parseToken } from './authToken';
import { RefreshManager, RenewalFailed } from './refreshManager';
import { SecureStorage } from './secureStorage';

/** Remaining lifetime at which an access token is refreshed, in seconds. */
const refreshOffset = 300;

/** Stores the guest's token in memory and in the keychain, and refreshes it. */
class Manager {
  private token: AuthToken | null = null;
  private refreshManager = new RefreshManager();
  private onAuthorized: ((uuid: string) => void | Promise<void>) | null = null;
  private onRefreshTokenInvalid: (() => void) | null = null;
  private onSignedIn: (() => void) | null = null;
  /**
   * The last write to the keychain. The next write waits for this one, so that an old token can't
   * be written after it was deleted.
   */
  private keychain: Promise<void> = Promise.resolve();

  constructor() {
    // Keeps the user id and the refresh token if the response contains no new ones.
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

  /**
   * Sets the listener for a rejected refresh token. If the token was already rejected, the listener
   * is called immediately.
   */
  setOnRefreshTokenInvalidListener(listener: () => void) {
    this.onRefreshTokenInvalid = listener;
    if (this.isRefused()) listener();
  }

  /** Sets the listener for a sign-in. Refreshing the token doesn't call this listener. */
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
    // A token in memory is at least as new as the one in the keychain, so the keychain isn't read.
    if (this.token) return;
    // Some earlier versions stored the guest's user id under this key instead of a token. `isToken`
    // prevents `getItem` from moving this user id to the keychain.
    const isToken = (text: string) => parseToken(text) !== null;
    const stored = await SecureStorage.getItem(SECURE_TOKEN, isToken).catch(() => null);
    const token = stored && parseToken(stored);
    // The guest may have signed in while the keychain was being read. The new token must not be
    // replaced.
    if (token && !this.token) await this.setToken(token, false);
  }

  async onLogout() {
    this.token = null;
    this.refreshManager.reset();
    await this.removeTokenFromSecureStorage();
  }

  removeTokenFromSecureStorage() {
    return this.changeKeychain(async () => {
      // If the deletion fails, `LAUNCHED_BEFORE_KEY` stays missing. The app then deletes the token
      // at its next start.
      storage.remove(LAUNCHED_BEFORE_KEY);
      await SecureStorage.removeItem(SECURE_TOKEN);
      storage.set(LAUNCHED_BEFORE_KEY, 'true');
    });
  }

  /**
   * Makes `token` the current token. It comes from a new sign-in or from the keychain. If `store`
   * is true, it is also written to the keychain.
   */
  async setToken(token: AuthToken | null, store = true) {
    if (!token) return;
    this.refreshManager.forgetRenewal();
    this.refreshManager.resetRefreshTokenExpired();
    if (!(await this.hold(token, store))) return;
    await this.onReAuthenticate();
    this.onSignedIn?.();
  }

  /**
   * Keeps the token in memory, and also writes it to the keychain if `store` is true. Returns false
   * if the guest has signed out while the keychain was being written.
   */
  private async hold(token: AuthToken, store = true) {
    this.token = token;
    if (store) await this.storeTokenInSecureStorage(token);
    if (this.token !== token) return false;
    await this.onAuthorized?.(token.uuid ?? '');
    return true;
  }

  /**
   * Loads the token at the start of the app. On the first start after an installation, it deletes
   * the token instead. iOS keeps the keychain when an app is deleted, so the token may be from an
   * earlier installation.
   */
  async init() {
    // `isWhole` is false if some data of an earlier app version couldn't be moved. The token is
    // then kept, because `LAUNCHED_BEFORE_KEY` may be missing only for this reason.
    const isWhole = (await openStorage()) ?? true;
    return !isWhole || storage.get(LAUNCHED_BEFORE_KEY) === 'true'
      ? this.fetchTokenFromSecureStorage()
      : this.removeTokenFromSecureStorage();
  }

  /** Loads the token for code that runs in the background, where the app hasn't called `init`. */
  async load() {
    // Waits for the last change to the keychain. Otherwise, the app could load a token that is just
    // being deleted.
    await this.keychain;
    if (!this.token) await this.init();
  }

  getAccessToken = () => this.token?.accessToken ?? null;
  getTokenExpiry = () => this.token?.expiryDate ?? null;
  hasToken = () => this.token !== null;
  getUUID = () => this.token?.uuid || null;
  /** Returns whether the guest has to sign in again, because the refresh token was rejected. */
  isRefused = () => this.refreshManager.isRefreshTokenExpired();
  isAuthorized = () => this.hasToken() && !this.isRefused();

  setRefreshTokenExpired() {
    this.refreshManager.setRefreshTokenExpired();
    this.onRefreshTokenInvalid?.();
  }

  /** Sends the waiting requests with the new token after the guest has signed in again. */
  async onReAuthenticate() {
    this.refreshManager.resetRefreshTokenExpired();
    await this.refreshManager.processAllRefreshCompleteListeners();
  }

  /**
   * Refreshes the access token if it expires soon. Set `force` if the service has rejected the
   * current token. Returns whether there is a new token. Throws `RenewalFailed` if the refresh
   * fails or the guest has to sign in again.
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
      // Without a refresh token, only the guest can get a new access token, by signing in again.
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
      // The refresh token has changed because the guest has signed in again during the refresh. The
      // new access token can be used.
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

  /**
   * Waits for earlier changes to the keychain, and then runs `change`. Errors are ignored, because
   * the app uses the token in memory and needs the keychain only after a restart.
   */
  private changeKeychain(change: () => Promise<void>) {
    this.keychain = this.keychain.then(change).catch(() => {});
    return this.keychain;
  }
}

export const TokenManager = new Manager();
