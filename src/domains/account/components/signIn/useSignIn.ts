import { useEffect, useEffectEvent, useState } from 'react';
import { createAtom, useAtom } from '@/core/atom';
import { useUser } from '@/session/userContext';
import { endIdentitySession, endingSession } from '../../data/identitySession';
import { type Command, type SignIn, type SignInEvent, signIn } from '../../rules/signIn';

export type Send = (event: SignInEvent) => void;

/** Milliseconds. In place of the provider's page a park's Wi-Fi may show its own, which says nothing. */
const PROVIDER_PAGE_TIMEOUT_MS = 20_000;
const silence: SignInEvent = { type: 'page failed', error: 'load_error', leaves: true };

/** Runs a conversation with the identity provider: `perform` does what follows from each event. */
export function useSignIn(start: SignIn, perform: (command: Command, send: Send) => void) {
  // The last guest's session may still end: it would take the new one with it.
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

  // A demo build has no page.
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
      // Who only waited for it may still find that there is no session any more.
      tell(hasEnded || !store.get().hasEndedSession ? { type: 'signed out' } : silence);
    });
    return () => {
      isWanted = false;
    };
  }, [page, store]);

  return { state, send };
}
