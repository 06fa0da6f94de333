import { supportAddress } from '@/core/web';
import type source from '../nl-NL/account';

const texts: Record<keyof typeof source, string> = {
  // Log-in form
  'app.login.title': 'Log in',
  'app.login.emailPlaceholder': 'Email address',
  'app.login.passwordPlaceholder': 'Password',
  'app.login.showPassword': 'Show password',
  'app.login.storeCredentials': 'Remember me',
  'app.login.login': 'Log in',
  'app.login.noAccount': 'No account yet?',

  // Logging in, step by step
  'app.login.dataFetching.login': 'Logging you in',
  'app.login.dataFetching.profile': 'Getting your details',
  'app.login.dataFetching.bookings': 'Finding your bookings',
  'app.login.dataFetching.success': 'Everything is ready',
  'app.login.welcome': 'Welcome {0}',

  // When logging in fails
  'app.login.invalidCredentials': 'Your email address or password isn’t right.',
  'app.login.profileError': 'You’re logged in, but we couldn’t get your details.',
  'app.login.bookingError': 'You’re logged in, but we couldn’t get your bookings.',
  'app.login.activation_code_error':
    'Your account isn’t activated yet and we couldn’t email you a code.',
  'app.login.retry': 'Try again',

  // New password
  'app.login.forgotPassword': 'Forgot your password?',
  'app.login.passwordExpired': 'Your password has expired',
  'app.login.forgotPassword.text':
    'Enter your email address. We’ll send you a link to choose a new password.',
  'app.login.forgotPassword.success':
    'Check your inbox. If we know this address, you’ll find a link there to choose a new password.',
  'app.login.forgotPassword.failed':
    'That didn’t work. Try again later, or ask for a new password on the Tovema website.',

  // New account
  'app.login.createAccount': 'Create account',
  'app.login.createAccount.agreeTermsPrivacy': 'I agree to Tovema’s terms and privacy statement.',
  'app.login.createAccount.success': 'Your account is ready. You can log in right away.',
  'app.login.createAccount.alreadyExists':
    'There’s already an account with this email address. Log in or choose a new password.',

  // Activating a new account with the code from the email
  'app.login.verifyAccount': 'Activate your account',
  'app.login.verifyAccount.codeSent': 'We’ve sent a code to *{0}*. It’s valid for 10 minutes.',
  'app.login.verifyAccount.button': 'Activate',
  'app.login.verifyAccount.noCode': 'Didn’t get a code?',
  'app.login.verifyAccount.resend': 'Send a new code',
  'app.login.verifyAccount.tip': 'Check your spam folder too.',
  'app.login.verifyAccount.resend.success': 'We’ve sent you a new code.',
  'app.login.verifyAccount.incorrectCode': 'This code isn’t right. Check it and try again.',
  'app.login.verifyAccount.expiredCode': 'This code has expired. Use the new one in your email.',
  'app.login.verifyAccount.tooManyAttempts': 'Too many wrong codes. Ask for a new one.',

  // Logging in again: by itself, and by the guest
  'app.login.reLogin.logout': 'Logging you out for a moment',
  'app.login.reLogin.login': 'Logging you in',
  'app.login.reLogin.success': 'You’re logged in',
  'app.login.reAuthenticate.expired': 'Log in again',
  'app.login.reAuthenticate.expired.text':
    'We’ve logged you out to keep your account safe. Log in to get back to your bookings.',
  'app.login.reAuthenticate.migration': 'Welcome back',
  'app.login.reAuthenticate.migration.text':
    'The Tovema app has been updated. Log in one more time to continue.',
  'app.login.reAuthenticate.success': 'You’re logged in again',
  'app.login.reAuthenticate.goBack': 'Continue',

  // Logging out
  'app.login.logout': 'Log out',
  'app.login.logout.confirmation.title': 'Log out',
  'app.login.logout.confirmation.text': 'Do you want to log out?',
  'app.login.logout.confirmation.positive': 'Log out',

  // Deleting the account
  'app.login.delete.buttonText': 'Delete my account',
  'app.login.delete.confirmation.title': 'Delete account',
  'app.login.delete.confirmation.explanation':
    'We’ll delete your account and everything in it. You’ll no longer see your bookings in the app or on the Tovema website.',
  'app.login.delete.confirmation.pleaseConfirm': 'Are you sure? Enter your password to confirm.',
  'app.login.delete.confirmation.positive': 'Delete',
  'app.login.delete.successText':
    'We’ve received your request and logged you out. Your account will be deleted within 5 days.',
  'app.login.delete.errorMissingEmailAddressText':
    'Your details haven’t loaded yet. Try again in a minute.',
  'app.login.delete.errorIncorrectPasswordText': 'This password isn’t right. Try again.',
  'app.login.delete.errorUnexpectedText': `We couldn’t delete your account. Email us at ${supportAddress} and we’ll take care of it.`,
  'app.login.delete.errorActiveReservation.title': 'You still have a booking',
  'app.login.delete.errorActiveReservation.text': 'You can delete your account after your stay.',
};

export default texts;
