import { web } from '@/core/web';

const texts = {
  // Profile tab
  'app.profile.settingsAndPreferences': 'Instellingen',
  'app.profile.language': 'Taal',
  'app.profile.locationServices': 'Locatie',
  'app.profile.mapType': 'Plattegrond',
  'app.profile.mapType.legacy': 'Standaard',
  'app.profile.mapType.interactive': 'Interactief',
  'app.profile.helpAndContact': 'Hulp en contact',
  'app.profile.privacyNotice': 'Privacyverklaring',
  'app.profile.updateAvailable': 'Nieuwe versie beschikbaar',

  // Account screen
  'app.profile.account.personalData': 'Persoonlijke gegevens',
  'app.profile.account.personalData.salutation': 'Geslacht',
  'app.profile.account.personalData.name': 'Naam',
  'app.profile.account.personalData.email': 'E-mailadres',
  'app.profile.account.personalData.change': 'Gegevens wijzigen',
  'app.profile.account.loginData': 'Inloggegevens',
  'app.profile.account.loginData.password': 'Wachtwoord',
  'app.profile.account.loginData.change': 'Wachtwoord wijzigen',

  // Location: may the app use it?
  'app.profile.locationServices.overlay.titles.canWeUseLocation.never':
    'Mag de app je locatie gebruiken?',
  'app.profile.locationServices.overlay.titles.canWeUseLocation.whenInUse':
    'De app gebruikt je locatie alleen als hij open is',
  'app.profile.locationServices.overlay.titles.canWeUseLocation.always':
    'De app mag je locatie altijd gebruiken',

  // What that does for the map and for checking in: not settled yet, allowed, refused
  'app.profile.locationServices.overlay.usage.map.neutral':
    'Dan zie je op de plattegrond waar je bent',
  'app.profile.locationServices.overlay.usage.map.positive':
    'Je ziet op de plattegrond waar je bent',
  'app.profile.locationServices.overlay.usage.map.negative':
    'Je ziet op de plattegrond niet waar je bent',
  'app.profile.locationServices.overlay.usage.checkIn.neutral':
    'Dan helpen we je bij aankomst met inchecken',
  'app.profile.locationServices.overlay.usage.checkIn.positive':
    'We helpen je bij aankomst met inchecken',
  'app.profile.locationServices.overlay.usage.checkIn.negative':
    'We kunnen je bij aankomst niet helpen met inchecken',
  'app.profile.locationServices.overlay.usage.checkIn.benefit':
    'Kies ‘Altijd’, dan helpen we je ook met inchecken.',
  'app.profile.locationServices.overlay.usage.none':
    'De app heeft je locatie nu niet nodig. Je kunt alvast toegang geven voor later.',
  'app.profile.locationServices.overlay.cta.set': 'Toegang geven',
  'app.profile.locationServices.overlay.cta.change': 'Toegang wijzigen',

  // Location is off for the whole phone
  'app.profile.locationServices.overlay.locationDisabled': 'Je locatie staat uit',
  'app.profile.locationServices.overlay.locationDisabledText':
    'Zet je locatie eerst aan op je telefoon.',
  'app.profile.locationServices.overlay.locationDisabledCTAIOS': 'Instellingen openen',
  'app.profile.locationServices.overlay.locationDisabledCTAAndroid': 'Aanzetten',

  // How to give access, with the names that the phone's settings use
  'app.profile.locationServices.bottomsheet.title': 'Toegang tot je locatie',
  'app.profile.locationServices.bottomsheet.how': 'Zo geef je toegang',
  'app.profile.locationServices.bottomsheet.step1': 'Open de *rechten* van de app',
  'app.profile.locationServices.bottomsheet.step2': 'Kies *Locatie*',
  'app.profile.locationServices.bottomsheet.step3.always': 'Kies *Altijd*',
  'app.profile.locationServices.bottomsheet.step3.whenInUse': 'Kies *Bij gebruik van de app*',
  'app.profile.locationServices.bottomsheet.toSettings': 'Instellingen openen',

  // Light or dark
  'app.appearance.title': 'Weergave',
  'app.appearance.light': 'Licht',
  'app.appearance.dark': 'Donker',
  'app.appearance.dark.christmas': 'Sterrennacht',
  'app.appearance.auto': 'Automatisch',
  'app.appearance.festivities.title': 'Feestversiering',
  'app.appearance.festivities.text': 'De app viert feest met je mee',

  // Feedback
  'app.feedback.title1': 'Feedback geven',
  'app.feedback.perhapsDone':
    'We kregen geen antwoord. Stuur je feedback gerust nog eens: twee keer is geen probleem.',
  'app.feedback.confirmation.title': '*Dank je wel* voor je\u00a0feedback',
  'app.feedback.confirmation.text': 'Zo maken we de app steeds een beetje beter.',

  // Why the reception asks for proof of identity
  'app.messages.identification.readMore.text':
    'Vakantieparken zijn wettelijk verplicht een nachtregister bij te houden. Daarom vragen we je bij aankomst om je identiteitsbewijs. We noteren alleen wat voor document het is. Lees meer in de [privacyverklaring van Tovema](app.settings.privacyUrl).',

  // Web addresses
  'app.settings.privacyUrl': `${web.tovema}/nl/privacy`,
  'app.settings.termsUrl': `${web.tovema}/nl/terms`,
};

export default texts;
