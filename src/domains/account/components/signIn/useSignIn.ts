import { useEffect, useEffectEvent, useState } from 'react';
import { createAtom, useAtom } from '@/core/atom';
import { useUser } from '@/session/userContext';
import { endIdentitySession, endingSession } from '../../data/identitySession';
import { type Command, type SignIn, type SignInEvent, signIn } from '../../rules/signIn';

export type Send = (event: SignInEvent) => void;

/**
 * Timeout for the identity provider’s page, in milliseconds. The page may never load, because a
 * park’s Wi-Fi can show its own page instead.
 */
const PROVIDER_PAGE_TIMEOUT_MS = 20_000;
const silence: SignInEvent = { type: 'page failed', error: 'load_error', leaves: true };

/** Runs the state machine of the sign-in. `perform` executes its commands. */
export function useSignIn(start: SignIn, perform: (command: Command, send: Send) => void) {
  // Starts in the state "signing out" while the last guest’s session is still being ended.
  // Otherwise, the new session would be ended as well.
  const [store] = useState(() =>
    createAtom<SignIn>(endingSession.get() ? { ...start, page: 'signing out' } : start),
  );
  const send: Send = event => {
    const [next, ...commands] = signIn(store.get(), event);
    store.set(next);
    for (const command of commands) perform(command, send);
  };
  const state = useAtom(store);
  const { page, submitted } = state;
  const tell = useEffectEvent(send);

  // True while the app waits for the identity provider’s page. Demo builds never load this page.
  const { demoMode } = useUser();
  const isWaiting = !demoMode && (page === 'loading' || (page === 'form' && Boolean(submitted)));
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => tell(silence), PROVIDER_PAGE_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isWaiting, page, submitted]);

  useEffect(() => {
    if (page !== 'signing out') return;
    let isWanted = true;
    endIdentitySession().then(hasEnded => {
      if (!isWanted) return;
      // The sign-in continues even if the last guest's session couldn't be ended, because the
      // session may not matter. If `hasEndedSession` is true, it does matter, and the sign-in
      // fails.
      tell(hasEnded || !store.get().hasEndedSession ? { type: 'signed out' } : silence);
    });
    return () => {
      isWanted = false;
    };
  }, [page, store]);

  return { state, send };
}
