import { isNotAuthorized, isTimeOut } from '@/services/client';
import { type AuthToken, refreshToken } from './authToken';

/** Why a renewal failed: only a refused refresh token makes the guest sign in again. */
export class RenewalFailed extends Error {
  readonly refused: boolean;
  /** Whoever waited for it has waited as long as for a service that hangs. */
  readonly isTimeOut: boolean;
  constructor(refused: boolean, cause?: unknown) {
    super(refused ? 'refresh token refused' : 'renewal failed');
    this.refused = refused;
    this.isTimeOut = isTimeOut(cause);
  }
}

/** A request that waits for the renewal that runs. */
interface Parked {
  resume(): void | Promise<void>;
  drop(failure: RenewalFailed): void;
}

/** Buys new tokens, one renewal at a time. */
export class RefreshManager {
  private onNewTokensListener: ((token: AuthToken) => Promise<void>) | null = null;
  private onRefreshCompleteListeners: Parked[] = [];
  private refreshTokenExpired = false;
  /** The renewal that runs. Once the guest signs out or in, its answer no longer counts. */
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
      // Nobody else would start the next one: whatever waits has to try again by itself.
      if (counts()) this.dropParked(failure);
      throw failure;
    } finally {
      if (counts()) this.forgetRenewal();
    }
    // Last of all: a request that parked while others resumed would wait for the next renewal.
    await this.processAllRefreshCompleteListeners();
  }
}
