import { useState } from 'react';
import { createAtom, useAtom } from '@/app/core/atom';
import { type Command, type SignIn, type SignInEvent, signIn } from '../../rules/signIn';

export type Send = (event: SignInEvent) => void;

/** Runs a conversation with the identity provider: `perform` does what follows from each event. */
export function useSignIn(start: SignIn, perform: (command: Command, send: Send) => void) {
  const [store] = useState(() => createAtom(start));
  const send: Send = event => {
    const [next, ...commands] = signIn(store.get(), event);
    store.set(next);
    for (const command of commands) perform(command, send);
  };
  return { state: useAtom(store), send };
}
