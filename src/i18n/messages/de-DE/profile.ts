import { web } from '@/core/web';
import type source from '../nl-NL/profile';

const texts: Record<keyof typeof source, string> = {
  // Profile tab
  'app.profile.settingsAndPreferences': 'Einstellungen',
  'app.profile.language': 'Sprache',
  'app.profile.locationServices': 'Standort',
  'app.profile.mapType': 'Lageplan',
  'app.profile.mapType.legacy': 'Standard',
  'app.profile.mapType.interactive': 'Interaktiv',
  'app.profile.helpAndContact': 'Hilfe und Kontakt',
  'app.profile.privacyNotice': 'Datenschutzerklärung',
  'app.profile.updateAvailable': 'Neue Version verfügbar',

  // Account screen
  'app.profile.account.personalData': 'Persönliche Daten',
  'app.profile.account.personalData.salutation': 'Geschlecht',
  'app.profile.account.personalData.name': 'Name',
  'app.profile.account.personalData.email': 'E-Mail-Adresse',
  'app.profile.account.personalData.change': 'Daten ändern',
  'app.profile.account.loginData': 'Anmeldedaten',
  'app.profile.account.loginData.password': 'Passwort',
  'app.profile.account.loginData.change': 'Passwort ändern',

  // Location: may the app use it?
  'app.profile.locationServices.overlay.titles.canWeUseLocation.never':
    'Darf die App Ihren Standort nutzen?',
  'app.profile.locationServices.overlay.titles.canWeUseLocation.whenInUse':
    'Die App nutzt Ihren Standort nur, wenn sie geöffnet ist',
  'app.profile.locationServices.overlay.titles.canWeUseLocation.always':
    'Die App darf Ihren Standort immer nutzen',

  // What that does for the map and for checking in: not settled yet, allowed, refused
  'app.profile.locationServices.overlay.usage.map.neutral':
    'Dann sehen Sie auf dem Lageplan, wo Sie sind',
  'app.profile.locationServices.overlay.usage.map.positive':
    'Sie sehen auf dem Lageplan, wo Sie sind',
  'app.profile.locationServices.overlay.usage.map.negative':
    'Sie sehen auf dem Lageplan nicht, wo Sie sind',
  'app.profile.locationServices.overlay.usage.checkIn.neutral':
    'Und wir helfen Ihnen vor Ort beim Einchecken',
  'app.profile.locationServices.overlay.usage.checkIn.positive':
    'Wir helfen Ihnen vor Ort beim Einchecken',
  'app.profile.locationServices.overlay.usage.checkIn.negative':
    'Wir können Ihnen vor Ort nicht beim Einchecken helfen',
  'app.profile.locationServices.overlay.usage.checkIn.benefit':
    'Wählen Sie „Immer“, dann helfen wir Ihnen auch beim Einchecken.',
  'app.profile.locationServices.overlay.usage.none':
    'Im Moment braucht die App Ihren Standort nicht. Sie können den Zugriff schon für später erlauben.',
  'app.profile.locationServices.overlay.cta.set': 'Zugriff erlauben',
  'app.profile.locationServices.overlay.cta.change': 'Zugriff ändern',

  // Location is off for the whole phone
  'app.profile.locationServices.overlay.locationDisabled': 'Der Standort ist ausgeschaltet',
  'app.profile.locationServices.overlay.locationDisabledText':
    'Schalten Sie ihn zuerst auf Ihrem Handy ein.',
  'app.profile.locationServices.overlay.locationDisabledCTAIOS': 'Einstellungen öffnen',
  'app.profile.locationServices.overlay.locationDisabledCTAAndroid': 'Einschalten',

  // How to give access, with the names that the phone's settings use
  'app.profile.locationServices.bottomsheet.title': 'Standortzugriff',
  'app.profile.locationServices.bottomsheet.how': 'So erlauben Sie den Zugriff',
  'app.profile.locationServices.bottomsheet.step1': 'Öffnen Sie die *Berechtigungen* der App',
  'app.profile.locationServices.bottomsheet.step2': 'Wählen Sie *Standort*',
  'app.profile.locationServices.bottomsheet.step3.always': 'Wählen Sie *Immer*',
  'app.profile.locationServices.bottomsheet.step3.whenInUse': 'Wählen Sie *Beim Verwenden der App*',
  'app.profile.locationServices.bottomsheet.toSettings': 'Einstellungen öffnen',

  // Light or dark
  'app.appearance.title': 'Darstellung',
  'app.appearance.light': 'Hell',
  'app.appearance.dark': 'Dunkel',
  'app.appearance.dark.christmas': 'Sternennacht',
  'app.appearance.auto': 'Automatisch',
  'app.appearance.festivities.title': 'Festliche Deko',
  'app.appearance.festivities.text': 'Die App feiert mit',

  // Feedback
  'app.feedback.title1': 'Feedback geben',
  'app.feedback.perhapsDone':
    'Wir haben keine Antwort erhalten. Senden Sie Ihr Feedback gern noch einmal: Doppelt schadet nicht.',
  'app.feedback.confirmation.title': 'Danke für Ihr\u00a0Feedback',
  'app.feedback.confirmation.text': 'So wird die App immer ein bisschen besser.',

  // Why the reception asks for proof of identity
  'app.messages.identification.readMore.text':
    'Ferienparks müssen laut Gesetz ein Gästeverzeichnis führen. Deshalb bitten wir Sie bei der Ankunft um Ihren Ausweis. Wir notieren nur, welche Art von Ausweis Sie zeigen. Mehr dazu steht in der [Datenschutzerklärung von Tovema](app.settings.privacyUrl).',

  // Web addresses
  'app.settings.privacyUrl': `${web.tovema}/de/privacy`,
  'app.settings.termsUrl': `${web.tovema}/de/terms`,
};

export default texts;
