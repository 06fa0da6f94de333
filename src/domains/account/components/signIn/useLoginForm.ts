import { useEffect, useState } from 'react';
import type { Credentials } from '../../data/keptCredentials';
import { useGetProfile } from '../../data/profile';
import { rememberedCredentials } from '../../data/rememberedCredentials';
import {
  changeForm,
  fillForm,
  isSameAddress,
  type LoginFormValues,
  validate,
} from '../../rules/loginForm';

interface Options {
  fixedAccountEmail: boolean;
  /** Credentials that the guest has entered in another form. */
  credentials?: Credentials;
}

type Remembered = Awaited<ReturnType<typeof rememberedCredentials.get>>;

/** Returns the values of the sign-in form. The app keeps them while the form is hidden. */
export function useLoginForm({ fixedAccountEmail, credentials }: Options) {
  const { data: profile } = useGetProfile();
  const fixedEmail = (fixedAccountEmail && profile?.emailAddress) || '';
  const [remembered, setRemembered] = useState<Remembered>(null);
  const [typed, setTyped] = useState<LoginFormValues | undefined>(
    credentials && { ...fillForm('', credentials), storeCredentials: false },
  );
  const [isRefused, setIsRefused] = useState(false);

  useEffect(() => {
    rememberedCredentials.get().then(setRemembered);
  }, []);

  // Ignores the typed values if their email address differs from the fixed one. The guest may have
  // typed another address before the profile was loaded.
  const isOwn = typed && (!fixedEmail || isSameAddress(typed.email, fixedEmail));
  const values = isOwn ? typed : fillForm(fixedEmail, remembered);
  const errors = isRefused ? { email: 'FOUT', password: 'FOUT' } : validate(values);
  return {
    values,
    errors,
    isValid: !errors.email && !errors.password,
    isRefused,
    isEmailFixed: fixedEmail !== '',
    change(change: Partial<LoginFormValues>) {
      setTyped(changeForm(values, change));
      setIsRefused(false);
    },
    /** Marks the values as rejected. They can't be submitted again until they change. */
    refuse: () => setIsRefused(true),
  };
}

export type LoginFormState = ReturnType<typeof useLoginForm>;
