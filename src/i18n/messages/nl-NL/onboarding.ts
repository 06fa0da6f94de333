const texts = {
  // The first slides: what the app offers
  'app.onboarding.slide.informationAtHand.title': 'Je hele verblijf *in\u00a0één\u00a0app*',
  'app.onboarding.slide.informationAtHand.subTitle':
    'Je boeking, de plattegrond en alles wat handig is: je hebt het altijd bij je.',
  'app.onboarding.slide.discover.title': 'Ontdek alles *op\u00a0het\u00a0park*',
  'app.onboarding.slide.discover.subTitle':
    'Activiteiten voor jong en oud, lekker eten en de leukste plekken in de omgeving.',
  'app.onboarding.slide.enjoy.title': 'De voorpret\n*begint\u00a0hier*',
  'app.onboarding.slide.enjoy.subTitle':
    'Regel alvast je aankomst, dan begint je vakantie zodra je er bent.',
  'app.onboarding.skip': 'Overslaan',
  'app.onboarding.nextSlide': 'Volgende',

  // Logging in
  'app.onboarding.slide.login.title': 'Je boekingen *bij\u00a0de\u00a0hand*',
  'app.onboarding.slide.login.subTitle':
    'Log in, dan regel je ook je aankomst en het inchecken met de app.',
  'app.onboarding.slide.login.action.skipTitle': 'Later inloggen',
  'app.onboarding.slide.login.action.complete': 'Je bent ingelogd',

  // Location
  'app.onboarding.slide.location.title': '*Mag de app je locatie gebruiken?*',
  'app.onboarding.slide.location.list.item1': 'Dan zie je op de plattegrond waar je bent',
  'app.onboarding.slide.location.list.item2': 'Dan helpen we je bij aankomst met inchecken',
  'app.onboarding.slide.location.action.title': 'Toegang geven',
  'app.onboarding.slide.location.action.skipTitle': 'Nu niet',
  'app.onboarding.slide.location.action.complete': 'Locatie is ingesteld',

  // The last slide
  'app.onboarding.slide.end.title': 'Alles\n*staat\u00a0klaar*',
  'app.onboarding.slide.end.subTitle': 'Tovema wenst je een heerlijke vakantie.',
  'app.onboarding.slide.end.action.title': 'Beginnen',

  // A new booking in the app
  'app.bookingsOnboarding.start.loading': 'We halen je boeking op',
  'app.bookingsOnboarding.start.title': 'Dat wordt genieten!',
  'app.bookingsOnboarding.start.subTitle': 'Je boeking bij {0} staat in de app.',
  'app.bookingsOnboarding.end.title': 'Dit kun je met de app',
  'app.bookingsOnboarding.end.list.item1':
    'Ontdek het park en reserveer alvast een tafel of activiteit',
  'app.bookingsOnboarding.end.list.item2': 'Regel alles rond je verblijf',
  'app.bookingsOnboarding.end.list.item3': 'Open deuren met je digitale sleutel',
  'app.bookingsOnboarding.end.button.primary': 'Beginnen',

  // Each language in its own words
  'app.onboarding.selectlanguage.nl': 'Nederlands',
  'app.onboarding.selectlanguage.de': 'Deutsch',
  'app.onboarding.selectlanguage.fr': 'Français',
  'app.onboarding.selectlanguage.da': 'Dansk',
  'app.onboarding.selectlanguage.en': 'English',

  // Location access, on the Profile tab
  'app.permissions.location.none': 'Geen toegang',
  'app.permissions.location.whenInUse': 'Bij gebruik van de app',
  'app.permissions.location.always': 'Altijd',
  'app.permissions.location.whileClosed':
    'De app gebruikt je locatie om je bij aankomst in te checken, ook als de app dicht is.',

  // The Profile tab's greeting without a name
  'app.onboarding.language.title': 'Hallo',

  // The park plan could not be shown
  'app.onboarding.back': 'Terug',

  // No park in the list
  'app.onboarding.park.noresults': 'Geen parken gevonden',
};

export default texts;
