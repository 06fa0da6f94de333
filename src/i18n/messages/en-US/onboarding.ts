import type source from '../nl-NL/onboarding';

const texts: Record<keyof typeof source, string> = {
  // The first slides: what the app offers
  'app.onboarding.slide.informationAtHand.title': 'Your whole stay *in\u00a0one\u00a0app*',
  'app.onboarding.slide.informationAtHand.subTitle':
    'Your booking, the map and all the practical details, always with you.',
  'app.onboarding.slide.discover.title': 'Discover *the\u00a0park*',
  'app.onboarding.slide.discover.subTitle':
    'Activities for all ages, good food and the best places in the area.',
  'app.onboarding.slide.enjoy.title': 'Get ready *for\u00a0your\u00a0stay*',
  'app.onboarding.slide.enjoy.subTitle':
    'Take care of the practical side at home and your holiday starts the moment you arrive.',
  'app.onboarding.skip': 'Skip',
  'app.onboarding.nextSlide': 'Next',

  // Logging in
  'app.onboarding.slide.login.title': 'Your bookings *at\u00a0a\u00a0glance*',
  'app.onboarding.slide.login.subTitle':
    'Log in to prepare your arrival and check in with\u00a0the\u00a0app.',
  'app.onboarding.slide.login.action.skipTitle': 'Log in later',
  'app.onboarding.slide.login.action.complete': 'You’re logged in',

  // Location
  'app.onboarding.slide.location.title': '*Can the app use your location?*',
  'app.onboarding.slide.location.list.item1': 'You’ll see where you are on the map',
  'app.onboarding.slide.location.list.item2': 'We’ll help you check in when you arrive',
  'app.onboarding.slide.location.action.title': 'Allow access',
  'app.onboarding.slide.location.action.skipTitle': 'Not now',
  'app.onboarding.slide.location.action.complete': 'Location is set',

  // The last slide
  'app.onboarding.slide.end.title': 'You’re *all set*',
  'app.onboarding.slide.end.subTitle': 'Tovema wishes you a wonderful holiday.',
  'app.onboarding.slide.end.action.title': 'Let’s go',

  // A new booking in the app
  'app.bookingsOnboarding.start.loading': 'Getting your booking',
  'app.bookingsOnboarding.start.title': 'Something to look forward to!',
  'app.bookingsOnboarding.start.subTitle': 'Your booking at {0} is in the app.',
  'app.bookingsOnboarding.end.title': 'What you can do with the app',
  'app.bookingsOnboarding.end.list.item1': 'Explore the park and book a table or an activity',
  'app.bookingsOnboarding.end.list.item2': 'Arrange everything for your stay',
  'app.bookingsOnboarding.end.list.item3': 'Open doors with your digital key',
  'app.bookingsOnboarding.end.button.primary': 'Let’s go',

  // Each language in its own words
  'app.onboarding.selectlanguage.nl': 'Nederlands',
  'app.onboarding.selectlanguage.de': 'Deutsch',
  'app.onboarding.selectlanguage.fr': 'Français',
  'app.onboarding.selectlanguage.da': 'Dansk',
  'app.onboarding.selectlanguage.en': 'English',

  // Location access, on the Profile tab
  'app.permissions.location.none': 'No access',
  'app.permissions.location.whenInUse': 'While using the app',
  'app.permissions.location.always': 'Always',
  'app.permissions.location.whileClosed':
    'The app uses your location to check you in when you arrive, even while the app is closed.',

  // The Profile tab's greeting without a name
  'app.onboarding.language.title': 'Hello',

  // The park plan could not be shown
  'app.onboarding.back': 'Back',

  // No park in the list
  'app.onboarding.park.noresults': 'No parks found',
};

export default texts;
