import { useMutation } from '@tanstack/react-query';
import { setting } from '@/platform/build';
import { type NewGuest, postGuest, requestToken } from './lockCloud';

interface Code {
  code: string;
  /** Text that belongs to the code challenge with which the code was requested. */
  verifier?: string;
  /** "access_code" for a shared key. */
  grant_type?: 'authorization_code' | 'access_code';
}

/**
 * Exchanges a code for a token of the lock provider. The mutation shows a popup if the phone is
 * offline.
 */
export function useGetAuthenticationTokenByAccessCode() {
  const { mutateAsync } = useMutation({
    mutationFn: ({ code, verifier, grant_type = 'authorization_code' }: Code) => {
      const isShared = grant_type === 'access_code';
      return requestToken({
        grant_type,
        [isShared ? 'access_code' : 'code']: code,
        // The setting is encoded for use in a URL, but the form encodes the value itself.
        redirect_uri: verifier && decodeURIComponent(setting('SALTO_REDIRECT_URI')),
        code_verifier: verifier,
        client_id: setting(isShared ? 'SALTO_GUEST_CLIENT_ID' : 'SALTO_CLIENT_ID'),
      });
    },
  });
  return { getAuthenticationTokenByAccessCode: mutateAsync };
}

export function useRegisterGuest() {
  const { mutateAsync } = useMutation({ mutationFn: (guest: NewGuest) => postGuest(guest) });
  return { registerGuest: mutateAsync };
}
