import { supportAddress } from '@/core/web';
import type source from '../nl-NL/account';

const texts: Record<keyof typeof source, string> = {
  // Log-in form
  'app.login.title': 'Anmelden',
  'app.login.emailPlaceholder': 'E-Mail-Adresse',
  'app.login.passwordPlaceholder': 'Passwort',
  'app.login.showPassword': 'Passwort anzeigen',
  'app.login.storeCredentials': 'Anmeldedaten merken',
  'app.login.login': 'Anmelden',
  'app.login.noAccount': 'Noch kein Konto?',

  // Logging in, step by step
  'app.login.dataFetching.login': 'Wir melden Sie an',
  'app.login.dataFetching.profile': 'Wir rufen Ihre Daten ab',
  'app.login.dataFetching.bookings': 'Wir suchen Ihre Buchungen heraus',
  'app.login.dataFetching.success': 'Alles ist bereit',
  'app.login.welcome': 'Hallo {0}',

  // When logging in fails
  'app.login.invalidCredentials': 'E-Mail-Adresse oder Passwort stimmt nicht.',
  'app.login.profileError': 'Sie sind angemeldet, aber wir konnten Ihre Daten noch nicht abrufen.',
  'app.login.bookingError':
    'Sie sind angemeldet, aber wir konnten Ihre Buchungen noch nicht abrufen.',
  'app.login.activation_code_error':
    'Ihr Konto ist noch nicht aktiviert und wir konnten Ihnen keinen Code schicken.',
  'app.login.retry': 'Erneut versuchen',

  // New password
  'app.login.forgotPassword': 'Passwort vergessen?',
  'app.login.passwordExpired': 'Ihr Passwort ist abgelaufen',
  'app.login.forgotPassword.text':
    'Geben Sie die E\u2011Mail-Adresse Ihres Tovema-Kontos ein. Wir schicken Ihnen einen Link, mit dem Sie ein neues Passwort wählen.',
  'app.login.forgotPassword.success':
    'Schauen Sie in Ihr Postfach. Wenn wir diese Adresse kennen, finden Sie dort einen Link für ein neues Passwort.',
  'app.login.forgotPassword.failed':
    'Das hat nicht geklappt. Versuchen Sie es später noch einmal oder fordern Sie auf der Website von Tovema ein neues Passwort an.',

  // New account
  'app.login.createAccount': 'Konto erstellen',
  'app.login.createAccount.agreeTermsPrivacy':
    'Ich stimme den AGB und der Datenschutzerklärung von Tovema zu.',
  'app.login.createAccount.success': 'Ihr Konto ist eingerichtet. Sie können sich gleich anmelden.',
  'app.login.createAccount.alreadyExists':
    'Mit dieser E\u2011Mail-Adresse gibt es schon ein Konto. Melden Sie sich an oder fordern Sie ein neues Passwort an.',

  // Activating a new account with the code from the email
  'app.login.verifyAccount': 'Konto aktivieren',
  'app.login.verifyAccount.codeSent':
    'Wir haben einen Code an *{0}* geschickt. Er ist 10 Minuten gültig.',
  'app.login.verifyAccount.button': 'Aktivieren',
  'app.login.verifyAccount.noCode': 'Keinen Code bekommen?',
  'app.login.verifyAccount.resend': 'Neuen Code anfordern',
  'app.login.verifyAccount.tip': 'Schauen Sie auch im Spam-Ordner nach.',
  'app.login.verifyAccount.resend.success': 'Wir haben Ihnen einen neuen Code geschickt.',
  'app.login.verifyAccount.incorrectCode':
    'Dieser Code stimmt nicht. Bitte prüfen Sie ihn noch einmal.',
  'app.login.verifyAccount.expiredCode':
    'Dieser Code ist abgelaufen. Verwenden Sie den neuen Code aus Ihrer E\u2011Mail.',
  'app.login.verifyAccount.tooManyAttempts':
    'Das waren zu viele Versuche. Fordern Sie einen neuen Code an.',

  // Logging in again: by itself, and by the guest
  'app.login.reLogin.logout': 'Wir melden Sie kurz ab',
  'app.login.reLogin.login': 'Wir melden Sie an',
  'app.login.reLogin.success': 'Sie sind angemeldet',
  'app.login.reAuthenticate.expired': 'Erneut anmelden',
  'app.login.reAuthenticate.expired.text':
    'Sie wurden zur Sicherheit abgemeldet. Melden Sie sich an, dann sehen Sie Ihre Buchungen wieder.',
  'app.login.reAuthenticate.migration': 'Willkommen zurück',
  'app.login.reAuthenticate.migration.text':
    'Wir haben die Tovema-App überarbeitet. Melden Sie sich noch einmal an, dann geht es weiter.',
  'app.login.reAuthenticate.success': 'Sie sind wieder angemeldet',
  'app.login.reAuthenticate.goBack': 'Weiter',

  // Logging out
  'app.login.logout': 'Abmelden',
  'app.login.logout.confirmation.title': 'Abmelden',
  'app.login.logout.confirmation.text': 'Möchten Sie sich abmelden?',
  'app.login.logout.confirmation.positive': 'Abmelden',

  // Deleting the account
  'app.login.delete.buttonText': 'Mein Tovema-Konto löschen',
  'app.login.delete.confirmation.title': 'Konto löschen',
  'app.login.delete.confirmation.explanation':
    'Wir löschen Ihr Konto mit allen Daten. Ihre Buchungen sehen Sie dann weder in der App noch auf der Website.',
  'app.login.delete.confirmation.pleaseConfirm':
    'Sind Sie sicher? Dann geben Sie Ihr Passwort ein.',
  'app.login.delete.confirmation.positive': 'Löschen',
  'app.login.delete.successText':
    'Wir haben Ihre Anfrage erhalten. Sie sind jetzt abgemeldet, und wir löschen Ihr Konto innerhalb von 5\u00a0Tagen.',
  'app.login.delete.errorMissingEmailAddressText':
    'Ihre Daten sind noch nicht geladen. Versuchen Sie es bitte gleich noch einmal.',
  'app.login.delete.errorIncorrectPasswordText':
    'Dieses Passwort stimmt nicht. Versuchen Sie es noch einmal.',
  'app.login.delete.errorUnexpectedText': `Ihr Konto konnte nicht gelöscht werden. Schreiben Sie uns an ${supportAddress}, dann kümmern wir uns darum.`,
  'app.login.delete.errorActiveReservation.title': 'Sie haben noch eine Buchung',
  'app.login.delete.errorActiveReservation.text':
    'Nach Ihrem Aufenthalt können Sie Ihr Konto löschen.',
};

export default texts;
