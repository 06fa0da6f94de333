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
  /** What the guest has typed before, in another form. */
  credentials?: Credentials;
}

type Remembered = Awaited<ReturnType<typeof rememberedCredentials.get>>;

/** Outlives the form that shows it: the guest comes back to what was typed. */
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

  // An account that turns out to be fixed drops what was typed for another one.
  const isOwn = typed && (!fixedEmail || isSameAddress(typed.email, fixedEmail));
  const values = isOwn ? typed : fillForm(fixedEmail, remembered);
  const errors = isRefused ? { email: 'FOUT', password: 'FOUT' } : validate(values);
  return {
    values,
    errors,
    isValid: !errors.email && !errors.password,
    isRefused,
    /** Nobody can be kept to an address that isn't known. */
    isEmailFixed: fixedEmail !== '',
    change(change: Partial<LoginFormValues>) {
      setTyped(changeForm(values, change));
      setIsRefused(false);
    },
    /** The account is not accepted with these values, so they can't be sent again. */
    refuse: () => setIsRefused(true),
  };
}

export type LoginFormState = ReturnType<typeof useLoginForm>;
