import type source from '../nl-NL/festivities';

const texts: Record<keyof typeof source, string> = {
  // Easter egg hunt
  'app.festivities.easter': 'Chasse aux œufs',
  'app.festivities.easter.one': 'Et d’un, bien vu\u00a0!',
  'app.festivities.easter.two': 'Et de deux, bravo\u00a0!',
  'app.festivities.easter.three': 'Et de trois, quel flair\u00a0!',
  'app.festivities.easter.four': 'Et de quatre, chapeau\u00a0!',
  'app.festivities.easter.five': 'Et de cinq, plus qu’un\u00a0!',
  'app.festivities.easter.six': 'Et de six, ils y sont tous\u00a0!',
  'app.festivities.easter.gratulation.title': 'Joyeuses Pâques\u00a0!',
  'app.festivities.easter.gratulation.text':
    'Vous avez trouvé tous les œufs.\nEnvie de recommencer\u00a0? Fermez cette page et secouez votre téléphone.',
  'app.festivities.easter.again':
    'Les cloches sont repassées et ont semé de nouveaux œufs. Vous repartez à la chasse\u00a0?',
  'app.festivities.easter.again.confirm': 'Chercher les œufs',

  // Wishing tree: banner and wish screen
  'app.festivities.christmas.wishingTree.title': 'Accrochez *votre souhait*\nau sapin de Noël',
  'app.festivities.christmas.wishingTree.text':
    'De quoi rêvez-vous pour Noël\u00a0? Confiez-le à notre arbre à souhaits. Notre équipe lit tous les souhaits et en réalise quelques-uns.',
  'app.festivities.christmas.wishingTree.cta': 'Faire un souhait',
  'app.festivities.christmas.wishingTree.titlePending': '*Merci*\npour votre souhait de Noël',
  'app.festivities.christmas.wishingTree.ctaPending': 'Voir votre souhait',
  'app.festivities.christmas.wishingTree.titleResult':
    'L’arbre à souhaits\u00a0:\n*votre souhait de Noël*',
  'app.festivities.christmas.wishingTree.ctaResult': 'Voir s’il se réalise',

  // Wishing tree: wish form
  'app.festivities.christmas.wishingTree.makeAWish.title': 'Faites un souhait',
  'app.festivities.christmas.wishingTree.makeAWish.forWho':
    'Pour qui faites-vous ce souhait\u00a0?',
  'app.festivities.christmas.wishingTree.makeAWish.forWho.me': 'Moi',
  'app.festivities.christmas.wishingTree.makeAWish.wishLabel': 'Votre souhait',
  'app.festivities.christmas.wishingTree.makeAWish.wishPlaceholder': 'Pour Noël, j’aimerais…',
  'app.festivities.christmas.wishingTree.makeAWish.terms':
    'J’ai lu les [conditions de participation](app.urls.wishingTreeTerms).',
  'app.festivities.christmas.wishingTree.makeAWish.consentRecording':
    'Si mon souhait se réalise, j’accepte que des photos et des vidéos soient prises.',
  'app.festivities.christmas.wishingTree.makeAWish.send': 'Envoyer votre souhait',
  'app.festivities.christmas.wishingTree.makeAWish.refused':
    'Modifiez votre souhait, puis réessayez.',

  // Wishing tree: after sending
  'app.festivities.christmas.wishingTree.confirmation.title': 'Merci pour votre souhait de Noël',
  'app.festivities.christmas.wishingTree.confirmation.text':
    '*Si votre souhait se réalise, nous vous contacterons.*\n\nÀ chaque souhait, nous faisons un don pour une bonne cause. Et vous\u00a0?',
  'app.festivities.christmas.wishingTree.confirmation.cta': 'Faire un don',
  'app.festivities.christmas.wishingTree.confirmation.header': 'L’arbre à souhaits',
  'app.festivities.christmas.wishingTree.confirmation.resultTitle':
    'Votre souhait va-t-il se réaliser\u00a0?',
  'app.festivities.christmas.wishingTree.confirmation.resultText':
    'Si c’est le cas, vous recevrez un message dans l’application. Tout est expliqué dans les [conditions de participation](app.urls.wishingTreeTerms).',
  'app.festivities.christmas.wishingTree.confirmation.donateTitle': 'Ensemble pour la bonne cause',
  'app.festivities.christmas.wishingTree.confirmation.donateText':
    'À chaque souhait, nous faisons un don pour une bonne cause. Et vous\u00a0? [Faites un don]({0})',
  'app.festivities.christmas.wishingTree.confirmation.donateNowCTA': 'Faire un don',
  'app.festivities.christmas.wishingTree.confirmation.cardTitlePending':
    'Mon souhait de Noël pour {0}',
  'app.festivities.christmas.wishingTree.confirmation.cardTitleResult': 'Bonjour {0},',
  'app.festivities.christmas.wishingTree.result.notGrantedMessage':
    'Merci pour ce beau souhait. Nous ne pouvons en réaliser que quelques-uns et, cette fois, le vôtre n’en fait malheureusement pas partie.\n\nChaleureusement, l’équipe {0}',

  // Birthday: banner, sound popup and balloons
  'app.festivities.birthday.banner.title.pending':
    '*Hourra, {0}\u00a0!*\nAujourd’hui, c’est le grand jour',
  'app.festivities.birthday.banner.title.tryAgain': 'Joyeux anniversaire, {0}\u00a0!',
  'app.festivities.birthday.banner.subtitle.pending': 'Une surprise vous attend',
  'app.festivities.birthday.banner.subtitle.tryAgain': 'Encore un peu de fête\u00a0?',
  'app.festivities.birthday.banner.cta.pending': 'Ouvrir le cadeau',
  'app.festivities.birthday.banner.cta.tryAgain': 'Refaire la fête',
  'app.festivities.birthday.popup.title': 'Activez le son',
  'app.festivities.birthday.popup.text': 'Avec le son, la fête est plus belle.',
  'app.festivities.birthday.popup.ctaText': 'Lancer la fête',
  'app.festivities.birthday.ballooning.title': 'Éclatez tous les ballons\u00a0!',
  'app.festivities.birthday.ballooning.text': 'La fête commence',

  // Birthday: celebration and microphone
  'app.festivities.birthday.congratulations.title': 'Joyeux anniversaire\u00a0!',
  'app.festivities.birthday.congratulations.text':
    'C’est bientôt l’heure du gâteau, et Pimmo le hibou danse déjà pour vous. Combien de bougies allez-vous souffler\u00a0?',
  'app.festivities.birthday.congratulations.cta': 'Souffler les bougies',
  'app.festivities.birthday.micPermission.title': 'Place à la fête\u00a0!',
  'app.festivities.birthday.micPermission.text':
    'Pour souffler les bougies, vous avez besoin du micro de votre téléphone.',
  'app.festivities.birthday.micPermission.cta': 'Activer le micro',
  'app.festivities.birthday.micPermission.ctaAlt': 'Continuer sans micro',
  'app.festivities.birthday.micPermissions.subtext':
    'Vous pourrez le désactiver plus tard dans les réglages.',

  // Birthday: cake
  'app.festivities.birthday.cake.title': 'L’heure du gâteau',
  'app.festivities.birthday.cake.explainer.title': 'Un, deux, trois…',
  'app.festivities.birthday.cake.explainer.textLineOne': '*Soufflez dans le micro*',
  'app.festivities.birthday.cake.explainer.textLineOneAlt': '*Touchez le gâteau*',
  'app.festivities.birthday.cake.explainer.textLineTwo': 'et les bougies s’éteignent',
  'app.festivities.birthday.cake.success.title': 'Les bougies sont soufflées\u00a0!',
  'app.festivities.birthday.cake.success.text':
    'Le mode fête est activé. Toute l’équipe vous souhaite un très bel anniversaire.',
  'app.festivities.birthday.cake.success.cta': 'Accrocher les guirlandes',
};

export default texts;
