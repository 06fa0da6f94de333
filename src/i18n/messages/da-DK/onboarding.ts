import type source from '../nl-NL/onboarding';

const texts: Record<keyof typeof source, string> = {
  // The first slides: what the app offers
  'app.onboarding.slide.informationAtHand.title': 'Hele dit ophold *i\u00a0én\u00a0app*',
  'app.onboarding.slide.informationAtHand.subTitle':
    'Din booking, kortet og alt det praktiske – altid\u00a0med\u00a0dig.',
  'app.onboarding.slide.discover.title': 'Gå\u00a0på\u00a0opdagelse *i\u00a0parken*',
  'app.onboarding.slide.discover.subTitle':
    'Aktiviteter for store og små, god mad og de bedste steder i nærheden.',
  'app.onboarding.slide.enjoy.title': 'Glæd dig\n*til\u00a0ferien*',
  'app.onboarding.slide.enjoy.subTitle':
    'Få styr på ankomsten hjemmefra, så holder du ferie fra første minut.',
  'app.onboarding.skip': 'Spring over',
  'app.onboarding.nextSlide': 'Næste',

  // Logging in
  'app.onboarding.slide.login.title': 'Dine bookinger *lige\u00a0ved\u00a0hånden*',
  'app.onboarding.slide.login.subTitle':
    'Log ind, så kan du også få styr på ankomsten og tjekke ind med appen.',
  'app.onboarding.slide.login.action.skipTitle': 'Log ind senere',
  'app.onboarding.slide.login.action.complete': 'Du er logget ind',

  // Location
  'app.onboarding.slide.location.title': '*Må appen bruge din placering?*',
  'app.onboarding.slide.location.list.item1': 'Så kan du se på kortet, hvor du er',
  'app.onboarding.slide.location.list.item2':
    'Så hjælper vi dig med at tjekke ind, når du ankommer',
  'app.onboarding.slide.location.action.title': 'Giv adgang',
  'app.onboarding.slide.location.action.skipTitle': 'Ikke nu',
  'app.onboarding.slide.location.action.complete': 'Placering er indstillet',

  // The last slide
  'app.onboarding.slide.end.title': 'Alt er *klar*',
  'app.onboarding.slide.end.subTitle': 'Tovema ønsker dig en dejlig ferie.',
  'app.onboarding.slide.end.action.title': 'Kom i gang',

  // A new booking in the app
  'app.bookingsOnboarding.start.loading': 'Vi henter din booking',
  'app.bookingsOnboarding.start.title': 'Nu kan du godt glæde dig!',
  'app.bookingsOnboarding.start.subTitle': 'Din booking på {0} ligger i appen.',
  'app.bookingsOnboarding.end.title': 'Det kan du med appen',
  'app.bookingsOnboarding.end.list.item1':
    'Gå på opdagelse i parken, og reservér et bord eller en aktivitet',
  'app.bookingsOnboarding.end.list.item2': 'Få styr på alt om dit ophold',
  'app.bookingsOnboarding.end.list.item3': 'Åbn dørene med din digitale nøgle',
  'app.bookingsOnboarding.end.button.primary': 'Kom i gang',

  // Each language in its own words
  'app.onboarding.selectlanguage.nl': 'Nederlands',
  'app.onboarding.selectlanguage.de': 'Deutsch',
  'app.onboarding.selectlanguage.fr': 'Français',
  'app.onboarding.selectlanguage.da': 'Dansk',
  'app.onboarding.selectlanguage.en': 'English',

  // Location access, on the Profile tab
  'app.permissions.location.none': 'Ingen adgang',
  'app.permissions.location.whenInUse': 'Når appen bruges',
  'app.permissions.location.always': 'Altid',
  'app.permissions.location.whileClosed':
    'Appen bruger din placering til at tjekke dig ind, når du ankommer, også når appen er lukket.',

  // The Profile tab's greeting without a name
  'app.onboarding.language.title': 'Hej',

  // The park plan could not be shown
  'app.onboarding.back': 'Tilbage',

  // No park in the list
  'app.onboarding.park.noresults': 'Ingen parker fundet',
};

export default texts;
