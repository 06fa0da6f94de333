import type { MessageId } from '@/i18n/texts';

/** Errors of the sign-in. Analytics receives the same names. */
export type LoginErrorType =
  | 'invalid_credentials'
  | 'missing_code'
  | 'missing_token'
  | 'no_internet_WebView'
  | 'load_error'
  | 'auth_sdk_error'
  | 'redirect_error_html'
  | 'httpError_WebView'
  | 'pending_registration'
  | 'fetching_profile_failed'
  | 'fetching_bookings_failed'
  | 'missing_vToken';

const messages: Partial<Record<LoginErrorType, MessageId>> = {
  invalid_credentials: 'app.login.invalidCredentials',
  no_internet_WebView: 'app.noInternet.mutation.text',
  load_error: 'app.noInternet.mutation.text',
  fetching_profile_failed: 'app.login.profileError',
  fetching_bookings_failed: 'app.login.bookingError',
  missing_vToken: 'app.login.activation_code_error',
};

export const messageOf = (error: LoginErrorType): MessageId =>
  messages[error] ?? 'app.login.serverError';

/**
 * Returns whether the connection has failed. The sign-in page is then loaded again as soon as the
 * phone is online.
 */
export const isConnectionError = (error?: LoginErrorType) =>
  error === 'no_internet_WebView' || error === 'load_error';

/**
 * Returns whether the sign-in has succeeded, but the profile or the bookings couldn’t be loaded.
 */
export const isLoadingError = (error?: LoginErrorType) =>
  error === 'fetching_profile_failed' || error === 'fetching_bookings_failed';
