import { supportAddress } from '@/core/web';
import type source from '../nl-NL/account';

const texts: Record<keyof typeof source, string> = {
  // Log-in form
  'app.login.title': 'Log ind',
  'app.login.emailPlaceholder': 'E-mailadresse',
  'app.login.passwordPlaceholder': 'Adgangskode',
  'app.login.showPassword': 'Vis adgangskode',
  'app.login.storeCredentials': 'Husk mig',
  'app.login.login': 'Log ind',
  'app.login.noAccount': 'Ingen konto endnu?',

  // Logging in, step by step
  'app.login.dataFetching.login': 'Vi logger dig ind',
  'app.login.dataFetching.profile': 'Vi henter dine oplysninger',
  'app.login.dataFetching.bookings': 'Vi finder dine bookinger frem',
  'app.login.dataFetching.success': 'Alt er klar',
  'app.login.welcome': 'Velkommen {0}',

  // When logging in fails
  'app.login.invalidCredentials': 'E-mailadressen eller adgangskoden er forkert.',
  'app.login.profileError': 'Du er logget ind, men vi kunne ikke hente dine\u00a0oplysninger.',
  'app.login.bookingError': 'Du er logget ind, men vi kunne ikke hente dine\u00a0bookinger.',
  'app.login.activation_code_error':
    'Din konto er ikke aktiveret endnu, og vi kunne ikke sende dig en kode.',
  'app.login.retry': 'Prøv igen',

  // New password
  'app.login.forgotPassword': 'Glemt adgangskode?',
  'app.login.passwordExpired': 'Din adgangskode er udløbet',
  'app.login.forgotPassword.text':
    'Skriv e\u2011mailadressen til din Tovema-konto. Så sender vi dig et link, hvor du kan vælge en ny adgangskode.',
  'app.login.forgotPassword.success':
    'Tjek din mail. Hvis vi kender adressen, ligger der et link, hvor du kan vælge en ny adgangskode.',
  'app.login.forgotPassword.failed':
    'Det lykkedes ikke. Prøv igen senere, eller få en ny adgangskode på Tovemas hjemmeside.',

  // New account
  'app.login.createAccount': 'Opret konto',
  'app.login.createAccount.agreeTermsPrivacy':
    'Jeg accepterer Tovemas vilkår og privatlivspolitik.',
  'app.login.createAccount.success': 'Din konto er klar. Du kan logge ind med det samme.',
  'app.login.createAccount.alreadyExists':
    'Der findes allerede en konto med denne e\u2011mailadresse. Log ind, eller vælg en ny adgangskode, hvis du har glemt din.',

  // Activating a new account with the code from the email
  'app.login.verifyAccount': 'Aktivér din konto',
  'app.login.verifyAccount.codeSent':
    'Vi har sendt en kode til *{0}*. Den gælder i\u00a010\u00a0minutter.',
  'app.login.verifyAccount.button': 'Aktivér',
  'app.login.verifyAccount.noCode': 'Har du ikke fået en kode?',
  'app.login.verifyAccount.resend': 'Send en ny kode',
  'app.login.verifyAccount.tip': 'Kig også i din spammappe.',
  'app.login.verifyAccount.resend.success': 'Vi har sendt dig en ny kode.',
  'app.login.verifyAccount.incorrectCode': 'Koden er forkert. Tjek den, og prøv igen.',
  'app.login.verifyAccount.expiredCode': 'Koden er udløbet. Brug den nye kode i din mail.',
  'app.login.verifyAccount.tooManyAttempts':
    'Der er tastet forkert for mange gange. Bed om en ny kode.',

  // Logging in again: by itself, and by the guest
  'app.login.reLogin.logout': 'Vi logger dig lige ud',
  'app.login.reLogin.login': 'Vi logger dig ind',
  'app.login.reLogin.success': 'Du er logget ind',
  'app.login.reAuthenticate.expired': 'Log ind igen',
  'app.login.reAuthenticate.expired.text':
    'Du er blevet logget ud for en sikkerheds skyld. Log ind for at se dine bookinger igen.',
  'app.login.reAuthenticate.migration': 'Velkommen tilbage',
  'app.login.reAuthenticate.migration.text':
    'Vi har opdateret Tovema-appen. Log ind en enkelt gang til, så kan du fortsætte.',
  'app.login.reAuthenticate.success': 'Du er logget ind igen',
  'app.login.reAuthenticate.goBack': 'Fortsæt',

  // Logging out
  'app.login.logout': 'Log ud',
  'app.login.logout.confirmation.title': 'Log ud',
  'app.login.logout.confirmation.text': 'Vil du logge ud?',
  'app.login.logout.confirmation.positive': 'Log ud',

  // Deleting the account
  'app.login.delete.buttonText': 'Slet min Tovema-konto',
  'app.login.delete.confirmation.title': 'Slet konto',
  'app.login.delete.confirmation.explanation':
    'Vi sletter din konto med alle dine oplysninger. Bagefter kan du ikke længere se dine bookinger i appen og på Tovemas hjemmeside.',
  'app.login.delete.confirmation.pleaseConfirm': 'Er du sikker? Så skriv din adgangskode.',
  'app.login.delete.confirmation.positive': 'Slet',
  'app.login.delete.successText':
    'Vi har modtaget din anmodning og logget dig ud. Din konto bliver slettet inden for 5 dage.',
  'app.login.delete.errorMissingEmailAddressText':
    'Dine oplysninger er ikke hentet endnu. Prøv igen om et minut.',
  'app.login.delete.errorIncorrectPasswordText': 'Adgangskoden er forkert. Prøv\u00a0igen.',
  'app.login.delete.errorUnexpectedText': `Din konto kunne ikke slettes. Skriv til os på ${supportAddress}, så klarer vi det.`,
  'app.login.delete.errorActiveReservation.title': 'Du har stadig en booking',
  'app.login.delete.errorActiveReservation.text': 'Du kan slette din konto efter dit\u00a0ophold.',
};

export default texts;
