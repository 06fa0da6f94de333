import { web } from '@/core/web';
import type source from '../nl-NL/profile';

const texts: Record<keyof typeof source, string> = {
  // Profile tab
  'app.profile.settingsAndPreferences': 'Réglages',
  'app.profile.language': 'Langue',
  'app.profile.locationServices': 'Localisation',
  'app.profile.mapType': 'Plan',
  'app.profile.mapType.legacy': 'Standard',
  'app.profile.mapType.interactive': 'Interactif',
  'app.profile.helpAndContact': 'Aide et contact',
  'app.profile.privacyNotice': 'Politique de confidentialité',
  'app.profile.updateAvailable': 'Nouvelle version disponible',

  // Account screen
  'app.profile.account.personalData': 'Informations personnelles',
  'app.profile.account.personalData.salutation': 'Genre',
  'app.profile.account.personalData.name': 'Nom',
  'app.profile.account.personalData.email': 'Adresse e-mail',
  'app.profile.account.personalData.change': 'Modifier les informations',
  'app.profile.account.loginData': 'Identifiants',
  'app.profile.account.loginData.password': 'Mot de passe',
  'app.profile.account.loginData.change': 'Modifier le mot de passe',

  // Location: may the app use it?
  'app.profile.locationServices.overlay.titles.canWeUseLocation.never':
    'L’application peut-elle utiliser votre position\u00a0?',
  'app.profile.locationServices.overlay.titles.canWeUseLocation.whenInUse':
    'L’application utilise votre position seulement quand elle est ouverte',
  'app.profile.locationServices.overlay.titles.canWeUseLocation.always':
    'L’application peut toujours utiliser votre position',

  // What that does for the map and for checking in: not settled yet, allowed, refused
  'app.profile.locationServices.overlay.usage.map.neutral': 'Vous verrez sur le plan où vous êtes',
  'app.profile.locationServices.overlay.usage.map.positive': 'Vous voyez sur le plan où vous êtes',
  'app.profile.locationServices.overlay.usage.map.negative':
    'Vous ne voyez pas sur le plan où vous êtes',
  'app.profile.locationServices.overlay.usage.checkIn.neutral':
    'Nous vous aiderons à faire le check-in à l’arrivée',
  'app.profile.locationServices.overlay.usage.checkIn.positive':
    'Nous vous aidons à faire le check-in à l’arrivée',
  'app.profile.locationServices.overlay.usage.checkIn.negative':
    'Nous ne pouvons pas vous aider à faire le check-in à l’arrivée',
  'app.profile.locationServices.overlay.usage.checkIn.benefit':
    'Choisissez «\u00a0Toujours\u00a0» et nous vous aiderons aussi à faire le check-in.',
  'app.profile.locationServices.overlay.usage.none':
    'L’application n’a pas besoin de votre position pour le moment. Vous pouvez déjà autoriser l’accès pour plus tard.',
  'app.profile.locationServices.overlay.cta.set': 'Autoriser l’accès',
  'app.profile.locationServices.overlay.cta.change': 'Modifier l’accès',

  // Location is off for the whole phone
  'app.profile.locationServices.overlay.locationDisabled': 'La localisation est désactivée',
  'app.profile.locationServices.overlay.locationDisabledText':
    'Activez-la d’abord sur votre téléphone.',
  'app.profile.locationServices.overlay.locationDisabledCTAIOS': 'Ouvrir les réglages',
  'app.profile.locationServices.overlay.locationDisabledCTAAndroid': 'Activer',

  // How to give access, with the names that the phone's settings use
  'app.profile.locationServices.bottomsheet.title': 'Accès à votre position',
  'app.profile.locationServices.bottomsheet.how': 'Comment autoriser l’accès',
  'app.profile.locationServices.bottomsheet.step1': 'Ouvrez les *autorisations* de l’application',
  'app.profile.locationServices.bottomsheet.step2': 'Choisissez *Position*',
  'app.profile.locationServices.bottomsheet.step3.always': 'Choisissez *Toujours*',
  'app.profile.locationServices.bottomsheet.step3.whenInUse':
    'Choisissez *Lorsque l’app est active*',
  'app.profile.locationServices.bottomsheet.toSettings': 'Ouvrir les réglages',

  // Light or dark
  'app.appearance.title': 'Apparence',
  'app.appearance.light': 'Clair',
  'app.appearance.dark': 'Sombre',
  'app.appearance.dark.christmas': 'Nuit étoilée',
  'app.appearance.auto': 'Automatique',
  'app.appearance.festivities.title': 'Décor de fête',
  'app.appearance.festivities.text': 'L’application fait la fête avec vous',

  // Feedback
  'app.feedback.title1': 'Donner votre avis',
  'app.feedback.perhapsDone':
    'Nous n’avons pas reçu de réponse. Renvoyez votre avis sans hésiter\u00a0: le recevoir deux fois ne nous dérange pas.',
  'app.feedback.confirmation.title': '*Merci* pour votre\u00a0avis',
  'app.feedback.confirmation.text': 'Grâce à vous, l’application s’améliore peu à peu.',

  // Why the reception asks for proof of identity
  'app.messages.identification.readMore.text':
    'La loi oblige les parcs de vacances à tenir un registre des nuitées. C’est pourquoi nous vous demandons une pièce d’identité à l’arrivée. Nous notons seulement le type de document. Pour en savoir plus, lisez la [politique de confidentialité de Tovema](app.settings.privacyUrl).',

  // Web addresses
  'app.settings.privacyUrl': `${web.tovema}/fr/privacy`,
  'app.settings.termsUrl': `${web.tovema}/fr/terms`,
};

export default texts;
