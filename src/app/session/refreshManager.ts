import { isNotAuthorized } from '../data/client';
import { type AuthToken, refreshToken } from './authToken';

/** Why a renewal failed: only a refused refresh token makes the guest sign in again. */
export class RenewalFailed extends Error {
  readonly refused: boolean;
  constructor(refused: boolean) {
    super(refused ? 'refresh token refused' : 'renewal failed');
    this.refused = refused;
  }
}

/** A request that waits for the next good token. Signing out drops it. */
interface Parked {
  resume(): void | Promise<void>;
  drop(): void;
}

/** Buys new tokens, one renewal at a time. */
export class RefreshManager {
  private onNewTokensListener: ((token: AuthToken) => Promise<void>) | null = null;
  private onRefreshCompleteListeners: Parked[] = [];
  private refreshing = false;
  private refreshTokenExpired = false;
  /** Counts the sign-outs: a renewal that began before one must not bring the guest back. */
  private session = 0;

  reset() {
    this.session++;
    this.refreshing = false;
    this.refreshTokenExpired = false;
    for (const parked of this.onRefreshCompleteListeners.splice(0)) parked.drop();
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

  hasParked = () => this.onRefreshCompleteListeners.length > 0;
  isRefreshTokenExpired = () => this.refreshTokenExpired;
  isRefreshing = () => this.refreshing;

  async refresh(currentRefreshToken: string) {
    if (this.refreshing || this.refreshTokenExpired) return;
    const { session } = this;
    const signedOut = () => session !== this.session;
    this.refreshing = true;
    try {
      const token = await refreshToken(currentRefreshToken);
      if (signedOut()) throw new RenewalFailed(false);
      if (!token?.accessToken) {
        console.log('💰 - No access token in refresh result');
        throw new RenewalFailed(false);
      }
      await this.onNewTokensListener?.({ ...token, accessToken: token.accessToken });
    } catch (error) {
      const refused = isNotAuthorized(error) && !signedOut();
      if (refused) this.refreshTokenExpired = true;
      throw new RenewalFailed(refused);
    } finally {
      if (!signedOut()) this.refreshing = false;
    }
    // Last of all: a request that parked while others resumed would wait for the next renewal.
    await this.processAllRefreshCompleteListeners();
  }
}
