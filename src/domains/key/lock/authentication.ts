import { useMutation } from '@tanstack/react-query';
import { setting } from '@/platform/build';
import { type NewGuest, postGuest, requestToken } from './lockCloud';

interface Code {
  code: string;
  /**
   * Secret text whose hash was sent when the app requested the code. It proves that the same app
   * now uses the code.
   */
  verifier?: string;
  /** Use "access_code" for the code from the link of a shared key. */
  grant_type?: 'authorization_code' | 'access_code';
}

/**
 * Returns a function that exchanges a code for a token of the lock provider. If the phone is
 * offline, the app shows a popup.
 */
export function useGetAuthenticationTokenByAccessCode() {
  const { mutateAsync } = useMutation({
    mutationFn: ({ code, verifier, grant_type = 'authorization_code' }: Code) => {
      const isShared = grant_type === 'access_code';
      return requestToken({
        grant_type,
        [isShared ? 'access_code' : 'code']: code,
        // Decodes the setting, because it is already encoded for a URL and `requestToken` encodes
        // it again.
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
