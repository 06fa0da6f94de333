import { type Ref, useImperativeHandle, useRef } from 'react';
import { originOf } from '@/core/addresses';
import { setting } from '@/platform/build';
import { HiddenPage, type HiddenPageHandle } from '@/platform/hiddenPage';
import { useUser } from '@/session/userContext';
import { getRedirectAddress } from '../data/newToken';
import type { PageEvent } from '../rules/signIn';
import { readAddress, readLoadFailure, readMessage, SAPWebviewInject } from '../rules/signInPage';

const authorizeAddress =
  `${setting('SAP_CDC_BASE_URL')}/${setting('SAP_CDC_API_KEY')}/authorize` +
  `?client_id=${setting('SAP_CDC_CLIENT_ID')}` +
  `&redirect_uri=${setting('SAP_CDC_REDIRECT_URI')}` +
  `&response_type=${setting('SAP_CDC_RESPONSE_TYPE')}` +
  `&scope=${setting('SAP_CDC_SCOPE')}`;

export interface LoginWebviewHandle {
  injectLogin(email: string, password: string): void;
  resetWebviewToInitialState(): void;
}

const httpError: PageEvent = { type: 'page failed', error: 'httpError_WebView', leaves: true };

/** Loads the sign-in page of the identity provider in a hidden web view. */
export function SAPLoginWebview({
  ref,
  onEvent,
}: {
  ref?: Ref<LoginWebviewHandle>;
  onEvent: (event: PageEvent) => void;
}) {
  const { demoMode } = useUser();
  const page = useRef<HiddenPageHandle>(null);
  /**
   * Origin of the loaded sign-in form. The app enters the password only on pages of this origin,
   * and ignores messages from all others.
   */
  const formOrigin = useRef('');

  useImperativeHandle(ref, () => ({
    injectLogin: (email, password) =>
      page.current?.inject(SAPWebviewInject(email, password, formOrigin.current)),
    resetWebviewToInitialState() {
      formOrigin.current = '';
      page.current?.reset();
    },
  }));

  const report = (event?: PageEvent) => event && onEvent(event);
  if (demoMode) return null;
  return (
    <HiddenPage
      ref={page}
      url={authorizeAddress}
      onMessage={(text, address) => {
        const event = readMessage(text);
        const origin = originOf(address);
        if (event?.type === 'ready') formOrigin.current = origin;
        else if (formOrigin.current && formOrigin.current !== origin) return;
        report(event);
      }}
      onLoaded={address => report(readAddress(address, getRedirectAddress()))}
      onFailed={({ code, description }) => report(readLoadFailure(code, description))}
      onRestart={() => {
        formOrigin.current = '';
        onEvent({ type: 'restarted' });
      }}
      onHttpError={() => report(httpError)}
    />
  );
}

/**
 * Loads the hidden page that ends the guest’s session at the identity provider. It can report
 * several results, but only the first one counts.
 */
export function SAPLogoutWebview({
  onSuccess,
  onError,
}: {
  onSuccess: () => void;
  onError: () => void;
}) {
  return (
    <HiddenPage
      url={setting('SAP_CDC_LOGOUT_URI')}
      onMessage={text => {
        const event = readMessage(text);
        if (event?.type === 'signed out') onSuccess();
        if (event?.type === 'page failed') onError();
      }}
      onLoaded={() => {}}
      onFailed={onError}
      onHttpError={onError}
    />
  );
}
