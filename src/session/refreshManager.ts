import { isNotAuthorized, isTimeOut } from '@/services/client';
import { type AuthToken, refreshToken } from './authToken';

/**
 * Thrown when the access token can't be refreshed. If `refused` is true, the service has rejected
 * the refresh token and the guest has to sign in again.
 */
export class RenewalFailed extends Error {
  readonly refused: boolean;
  /**
   * True if the service didn't respond in time. Callers then don't try again, because the guest has
   * waited long enough.
   */
  readonly isTimeOut: boolean;
  constructor(refused: boolean, cause?: unknown) {
    super(refused ? 'refresh token refused' : 'renewal failed');
    this.refused = refused;
    this.isTimeOut = isTimeOut(cause);
  }
}

/** A request that waits until the access token is refreshed. */
interface Parked {
  resume(): void | Promise<void>;
  drop(failure: RenewalFailed): void;
}

/** Refreshes the access token. Only one refresh runs at a time, and other requests wait for it. */
export class RefreshManager {
  private onNewTokensListener: ((token: AuthToken) => Promise<void>) | null = null;
  private onRefreshCompleteListeners: Parked[] = [];
  private refreshTokenExpired = false;
  /**
   * Identifies the running refresh. It becomes null when the guest signs in or out, so that a late
   * response is ignored.
   */
  private renewal: symbol | null = null;

  reset() {
    this.refreshTokenExpired = false;
    this.forgetRenewal();
    this.dropParked(new RenewalFailed(false));
  }

  forgetRenewal() {
    this.renewal = null;
  }

  resetRefreshTokenExpired() {
    this.refreshTokenExpired = false;
  }

  setRefreshTokenExpired() {
    this.refreshTokenExpired = true;
  }

  addOnNewTokensListener(listener: (token: AuthToken) => Promise<void>) {
    this.onNewTokensListener = listener;
  }

  addOnRefreshCompleteListenerOnce(parked: Parked) {
    this.onRefreshCompleteListeners.push(parked);
  }

  async processAllRefreshCompleteListeners() {
    const parked = this.onRefreshCompleteListeners.splice(0);
    const outcomes = await Promise.allSettled(parked.map(async ({ resume }) => resume()));
    for (const outcome of outcomes) {
      if (outcome.status === 'rejected') console.log(outcome.reason);
    }
  }

  private dropParked(failure: RenewalFailed) {
    for (const parked of this.onRefreshCompleteListeners.splice(0)) parked.drop(failure);
  }

  isRefreshTokenExpired = () => this.refreshTokenExpired;
  isRefreshing = () => this.renewal !== null;

  async refresh(currentRefreshToken: string) {
    if (this.isRefreshing() || this.refreshTokenExpired) return;
    const renewal = Symbol();
    const counts = () => this.renewal === renewal;
    this.renewal = renewal;
    try {
      const token = await refreshToken(currentRefreshToken);
      if (!counts()) throw new RenewalFailed(false);
      if (!token?.accessToken) {
        console.log('💰 - No access token in refresh result');
        throw new RenewalFailed(false);
      }
      await this.onNewTokensListener?.({ ...token, accessToken: token.accessToken });
    } catch (error) {
      const refused = isNotAuthorized(error) && counts();
      if (refused) this.refreshTokenExpired = true;
      const failure = new RenewalFailed(refused, error);
      // Rejects the requests that wait for this refresh, because no other refresh will start for
      // them.
      if (counts()) this.dropParked(failure);
      throw failure;
    } finally {
      if (counts()) this.forgetRenewal();
    }
    // Continues the waiting requests only after the refresh has ended. If they continued during the
    // refresh, they would wait for the refresh, and the refresh would wait for them.
    await this.processAllRefreshCompleteListeners();
  }
}
