import { useMutation } from '@tanstack/react-query';
import { setting } from '@/platform/build';
import { type NewGuest, postGuest, requestToken } from './lockCloud';

interface Code {
  code: string;
  /** Of the code challenge with which the code was asked for. */
  verifier?: string;
  /** A shared key comes with an access code. */
  grant_type?: 'authorization_code' | 'access_code';
}

/** The lock provider's token for a code. Runs behind the guards of every other change. */
export function useGetAuthenticationTokenByAccessCode() {
  const { mutateAsync } = useMutation({
    mutationFn: ({ code, verifier, grant_type = 'authorization_code' }: Code) => {
      const isShared = grant_type === 'access_code';
      return requestToken({
        grant_type,
        [isShared ? 'access_code' : 'code']: code,
        // Configured as the sign-in address takes it; the form encodes it by itself.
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
