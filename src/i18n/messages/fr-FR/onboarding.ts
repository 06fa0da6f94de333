import type source from '../nl-NL/onboarding';

const texts: Record<keyof typeof source, string> = {
  // The first slides: what the app offers
  'app.onboarding.slide.informationAtHand.title': 'Tout votre séjour *au\u00a0même\u00a0endroit*',
  'app.onboarding.slide.informationAtHand.subTitle':
    'Votre réservation, le plan et toutes les infos utiles, toujours avec vous.',
  'app.onboarding.slide.discover.title': 'Découvrez *le\u00a0parc*',
  'app.onboarding.slide.discover.subTitle':
    'Des activités pour petits et grands, de bonnes tables et les plus beaux endroits aux alentours.',
  'app.onboarding.slide.enjoy.title': 'Préparez *votre\u00a0séjour*',
  'app.onboarding.slide.enjoy.subTitle':
    'Organisez votre arrivée à l’avance et les vacances commenceront dès que vous serez là.',
  'app.onboarding.skip': 'Passer',
  'app.onboarding.nextSlide': 'Suivant',

  // Logging in
  'app.onboarding.slide.login.title': 'Vos réservations *à\u00a0portée de\u00a0main*',
  'app.onboarding.slide.login.subTitle':
    'Connectez-vous pour organiser aussi votre arrivée et faire le check-in dans l’application.',
  'app.onboarding.slide.login.action.skipTitle': 'Me connecter plus tard',
  'app.onboarding.slide.login.action.complete': 'Connexion réussie',

  // Location
  'app.onboarding.slide.location.title': '*L’application peut-elle utiliser votre position\u00a0?*',
  'app.onboarding.slide.location.list.item1': 'Vous verrez sur le plan où vous êtes',
  'app.onboarding.slide.location.list.item2': 'Nous vous aiderons à faire le check-in à l’arrivée',
  'app.onboarding.slide.location.action.title': 'Autoriser l’accès',
  'app.onboarding.slide.location.action.skipTitle': 'Pas maintenant',
  'app.onboarding.slide.location.action.complete': 'Localisation configurée',

  // The last slide
  'app.onboarding.slide.end.title': 'Tout est *prêt*',
  'app.onboarding.slide.end.subTitle': 'Tovema vous souhaite de belles vacances.',
  'app.onboarding.slide.end.action.title': 'C’est parti',

  // A new booking in the app
  'app.bookingsOnboarding.start.loading': 'Nous récupérons votre réservation',
  'app.bookingsOnboarding.start.title': 'Vivement les vacances\u00a0!',
  'app.bookingsOnboarding.start.subTitle': 'Votre réservation pour {0} est dans l’application.',
  'app.bookingsOnboarding.end.title': 'Tout se passe dans l’application',
  'app.bookingsOnboarding.end.list.item1':
    'Découvrez le parc et réservez dès maintenant une table ou une activité',
  'app.bookingsOnboarding.end.list.item2': 'Organisez tout votre séjour',
  'app.bookingsOnboarding.end.list.item3': 'Ouvrez les portes avec votre clé numérique',
  'app.bookingsOnboarding.end.button.primary': 'C’est parti',

  // Each language in its own words
  'app.onboarding.selectlanguage.nl': 'Nederlands',
  'app.onboarding.selectlanguage.de': 'Deutsch',
  'app.onboarding.selectlanguage.fr': 'Français',
  'app.onboarding.selectlanguage.da': 'Dansk',
  'app.onboarding.selectlanguage.en': 'English',

  // Location access, on the Profile tab
  'app.permissions.location.none': 'Aucun accès',
  'app.permissions.location.whenInUse': 'Quand l’application est ouverte',
  'app.permissions.location.always': 'Toujours',
  'app.permissions.location.whileClosed':
    'L’application utilise votre position pour faire votre check-in à votre arrivée, même quand elle est fermée.',

  // The Profile tab's greeting without a name
  'app.onboarding.language.title': 'Bonjour',

  // The park plan could not be shown
  'app.onboarding.back': 'Retour',

  // No park in the list
  'app.onboarding.park.noresults': 'Aucun parc trouvé',
};

export default texts;
