import { useEffect, useRef, useState } from 'react';
import { currentBuildSupported } from '@/core/appVersion';
import { TokenManager } from '@/session/tokenManager';
import { useUser, useUserUpdater } from '@/session/userContext';
import { guardSignIn } from './rules/guards';
import { useGuard } from './useGuard';

/** Asks a guest whose sign-in has expired to sign in again, once per start of the app. */
export function useUnauthorizedOverlay() {
  const { demoMode, isLoggedIn, isAuthorized } = useUser();
  const { setIsAuthorized } = useUserUpdater();
  const wasAsked = useRef(false);

  useEffect(() => {
    if (!demoMode) TokenManager.setOnRefreshTokenInvalidListener(() => setIsAuthorized(false));
  }, [demoMode, setIsAuthorized]);

  const isRefused = !demoMode && isLoggedIn && !isAuthorized;
  // Tries to load the token again before asking the guest, because the keychain may have been
  // unavailable during the start.
  const [hasLooked, setHasLooked] = useState(false);
  useEffect(() => {
    if (isRefused) void TokenManager.load().then(() => setHasLooked(true));
  }, [isRefused]);

  useGuard(routes => {
    if (!isRefused || !hasLooked) return null;
    const isSupported = currentBuildSupported({ forLoginAndCreateAccount: true });
    const move = guardSignIn(routes, wasAsked.current, isSupported);
    // The sign-in screen may already be open, because a rejected mutation opens it, too.
    if (move === 'ReAuthenticate' || routes.includes('ReAuthenticate')) wasAsked.current = true;
    return move;
  }, isRefused && hasLooked);
}
