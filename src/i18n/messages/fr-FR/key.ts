import { web } from '@/core/web';
import type source from '../nl-NL/key';

const texts: Record<keyof typeof source, string> = {
  // Status of the key: a title, and a text of at most two lines
  'app.key.status.checkingConditions.title': 'Un instant',
  'app.key.status.checkingConditions.text': 'Nous vérifions que votre clé est prête.',
  'app.key.status.pendingTasks.title': 'Vous y êtes presque',
  'app.key.status.pendingTasks.text': 'Complétez ces étapes pour utiliser votre clé.',
  'app.key.status.noInternet.title': 'Pas de connexion',
  'app.key.status.noInternet.text': 'Connectez-vous à internet pour activer votre clé.',
  'app.key.status.tokenExpired.title': 'Reconnectez-vous',
  'app.key.status.tokenExpired.text': 'pour utiliser votre clé.',
  'app.key.status.activationFailed.title': 'Clé non activée',
  'app.key.status.activationFailed.text': 'L’activation a échoué. Voici ce qui peut vous aider.',
  'app.key.status.updateAvailable.text':
    'La nouvelle version de l’application pourrait régler le problème.',
  'app.key.status.updateAvailable.ctaText': 'Télécharger la nouvelle version',
  'app.key.status.keyPreparing.title': 'Votre clé se prépare',
  'app.key.status.keyPreparing.text': 'Cela ne prend qu’un instant.',
  'app.key.status.keyExpired.title': 'Votre séjour est terminé',
  'app.key.status.keyExpired.text': 'Votre clé ne fonctionne plus. À bientôt.',
  'app.key.status.beforeStay.title': 'Un peu de patience',
  'app.key.status.beforeStay.text':
    'Votre clé fonctionnera le jour de l’arrivée, une fois l’hébergement prêt.',
  'app.key.status.beforeStay.arrivalDay.text': 'Vous pourrez utiliser votre clé à partir de {0}.',
  'app.key.status.keyActive.title': 'Votre clé fonctionne ici',
  'app.key.status.success.title': 'Et voilà\u00a0!',
  'app.key.status.success.SaltoNeo.text': 'Tournez le bouton pour ouvrir ou fermer.',
  'app.key.status.success.SaltoOne.text': 'Vous pouvez ouvrir la porte.',
  'app.key.status.success.SaltoWallReader.text': 'Vous pouvez ouvrir la porte.',
  'app.key.status.failure.title': 'La porte reste fermée',
  'app.key.status.failure.text': 'Approchez à nouveau votre téléphone de la serrure.',
  'app.key.status.beforeStay.popup.title': 'Votre hébergement est presque prêt',
  'app.key.status.beforeStay.popup.text':
    'Nous préparons tout pour vous. Dès que votre clé fonctionnera, vous le verrez ici, dans l’application.',
  'app.key.error.contactReception': 'Contactez la réception, nous allons vous aider.',

  // What the phone still needs, and the doors that the key opens
  'app.key.condition.bluetoothPermission': 'Autoriser le Bluetooth',
  'app.key.condition.bluetoothEnable': 'Activer le Bluetooth',
  'app.key.condition.locationPermission': 'Autoriser la localisation',
  'app.key.condition.locationEnable': 'Activer la localisation',
  'app.key.facilities.active': 'Accès ouvert',

  // Popups and permissions
  'app.key.checkAccommodationTitle': 'Tout est en ordre\u00a0?',
  'app.key.checkAccommodationText':
    'Faites bien le tour de votre hébergement. Quelque chose est abîmé ou en panne\u00a0? Prévenez la réception *sans attendre* avec «\u00a0Signaler un dégât\u00a0», dans l’onglet Accueil. Nous nous en occupons.',
  'app.key.bluetooth': 'Bluetooth',
  'app.key.bluetoothRightsDescription':
    'Votre téléphone communique avec la serrure en Bluetooth. Autorisez l’accès pour utiliser votre clé.',
  'app.key.location': 'Localisation',
  'app.key.locationRightsDescription':
    'Votre téléphone a besoin de votre position pour trouver la serrure. Autorisez l’accès pour utiliser votre clé.',
  'app.key.giveRights': 'Autoriser l’accès',
  'app.key.locationDisabled': 'La localisation semble désactivée. Activez-la pour continuer.',
  'app.key.receptionContact': 'Contacter la réception',

  // Sharing the key
  'app.key.share.title': 'Partager la clé',
  'app.key.share.status.keyNotShared': 'Pas encore partagée',
  'app.key.share.status.keyShared': 'Partagée',
  'app.key.share.status.keyActivated': 'Activée',
  'app.key.share.action.share': 'Partager',
  'app.key.share.shareLinkNotActive.title': 'Votre lien n’est pas actif',
  'app.key.share.shareLinkNotActive.text':
    'Une fois le nouveau lien partagé, les participants ont 24 heures pour l’activer. Une clé activée fonctionne jusqu’à la fin du séjour.',
  'app.key.share.shareLinkNotActive.activate': 'Partager un nouveau lien',

  // The message that carries the link: from one guest to another
  'app.key.share.keyShareLink.title': 'Clé numérique',
  'app.key.share.keyShareLink.text':
    'Bonjour\u00a0!\nVoici une clé numérique personnelle pour l’hébergement et les équipements. Merci de ne pas la transmettre.',

  // Accepting a shared key
  'app.key.share.accept.title': 'Accepter la clé',
  'app.key.share.accept.xWantsToShare': 'souhaite partager la clé avec vous',
  'app.key.share.accept.makeSureNamesMatch':
    'Saisissez votre nom tel que le titulaire de la réservation l’a indiqué.',
  'app.key.share.accept.error.namesDoNotMatch':
    'Les noms ne correspondent pas. Saisissez le vôtre tel que le titulaire de la réservation l’a indiqué dans votre groupe.',
  'app.key.share.accept.error.expired.title': 'Ce lien a expiré',
  'app.key.share.accept.error.expired.text':
    'Demandez un nouveau lien au titulaire de la réservation.',
  'app.key.share.accept.error.alreadyPresent.title': 'Accepter la clé',
  'app.key.share.accept.error.alreadyPresent.text':
    'Cette réservation est déjà dans votre application. Vous n’avez rien d’autre à faire.',
  'app.key.share.accept.error.incompatible.title': 'Votre application n’est pas à\u00a0jour',
  'app.key.share.accept.error.incompatible.text':
    'Cette version ne peut pas ouvrir le lien. Mettez l’application à jour et réessayez.',
  'app.key.share.accept.error.error.title': 'Impossible de récupérer votre\u00a0clé',
  'app.key.share.accept.error.error.text':
    'Le partage de clé est encore en version bêta, merci de l’essayer. Demandez un badge à la réception, il ouvre aussi la porte.',
  'app.forms.labels.firstName': 'Prénom',
  'app.forms.labels.middleNameShort': 'Particule',
  'app.forms.labels.lastName': 'Nom',

  // Shown wherever something fails without a reason of its own
  'app.forms.tablebooking.error.generic': 'Oups, cela n’a pas fonctionné. Réessayez.',

  // What a guest can do with the key
  'app.key.key.title': 'Clé numérique',
  'app.key.keyUse': 'Utiliser la clé',
  'app.key.activeKeyActions.instructions.keyShare.title': 'Partager la clé',
  'app.key.activeKeyActions.instructions.keyShare.subtitle': 'Pour les autres participants',
  'app.key.activeKeyActions.reAuthenticate.title': 'Se reconnecter',
  'app.key.activeKeyActions.reAuthenticate.subtitle': 'Cela suffit souvent',
  'app.login.reLogin.title': 'Se reconnecter',

  // Instructions, for the accommodation and for each facility
  'app.key.activeKeyActions.instructions.keyInstructions.title': 'Mode d’emploi de la clé',
  'app.key.activeKeyActions.instructions.keyInstructions.subtitle':
    'Explications et questions fréquentes',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.title':
    'Ouvrir votre hébergement',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step1.title':
    'Sortez votre clé',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step1.subtitle':
    'Touchez la clé dans l’application et activez le Bluetooth.',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step2.title':
    'Approchez votre téléphone de la serrure',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step2.subtitle':
    'Il vibre dès qu’il trouve la serrure.',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.cylinder.title':
    'Tournez le bouton pour ouvrir',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.cylinder.subtitle':
    'Pensez à refermer à clé en partant.',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.doorFitting.title':
    'La porte est ouverte',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.doorFitting.subtitle':
    'Elle se verrouille ensuite toute seule.',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReaderPin.title':
    'La porte s’ouvre toute seule',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReaderPin.subtitle':
    'Amusez-vous bien\u00a0!',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReaderPin.swimming.subtitle':
    'Bonne baignade\u00a0!',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReader.title':
    'La porte s’ouvre toute seule',
  'app.key.activeKeyActions.instructions.keyInstructions.accommodation.step3.wallReader.subtitle':
    'Amusez-vous bien\u00a0!',
  'app.key.activeKeyActions.instructions.keyInstructions.facilities.title':
    'Votre clé pour les équipements',
  'app.key.activeKeyActions.instructions.keyInstructions.facilities.text':
    'Votre clé ouvre les portes des équipements. Touchez la clé dans l’application et approchez votre téléphone de la serrure.',
  'app.key.activeKeyActions.instructions.keyInstructions.facilities.screen.title':
    'Utiliser la clé\u00a0: {0}',
  'app.key.activeKeyActions.instructions.keyInstructions.facilities.pinCode.text':
    'Votre code d’accès personnel ouvre aussi les portes des équipements.',
  'app.key.activeKeyActions.instructions.keyInstructions.keyIssues': 'Ça ne marche pas\u00a0?',
  'app.key.instructionVideoLabel': 'Voir la vidéo',
  'app.key.instructionVideoURL': `${web.tovema}/en/key-video`,

  // Common questions
  'app.key.activeKeyActions.instructions.keyInstructions.faq.title': 'Questions fréquentes',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.error':
    'Impossible de charger les questions',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.pinCode.title':
    'À quoi sert le code d’accès\u00a0?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.pinCode.text':
    'Il ouvre les équipements dont la porte a un digicode. Pratique quand vous sortez sans téléphone, par exemple pour aller à la piscine.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.pinCode.ctaText':
    'Voir le code d’accès',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.share.title':
    'Puis-je partager ma clé\u00a0?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.share.text':
    'Oui, avec tout votre groupe. Envoyez un lien à chaque participant, qui active ainsi sa propre clé.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.share.ctaText': 'Partager la clé',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.locking.title':
    'La porte se verrouille-t-elle toute seule\u00a0?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.locking.cylinder.text':
    'Non, c’est à vous de la verrouiller\u00a0: de l’intérieur avec le bouton, de l’extérieur avec votre clé.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.locking.doorFitting.text':
    'Oui, elle se verrouille dès que vous la fermez.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.locking.wallReader.text':
    'Oui, elle se verrouille dès que vous la fermez.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.battery.title':
    'Mon téléphone est déchargé. Que faire\u00a0?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.battery.text':
    'Rechargez-le et votre clé fonctionnera à nouveau. Vous êtes devant une porte fermée\u00a0? La réception vous aidera à entrer.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.doesNotWork.title':
    'Ma clé ne fonctionne pas. Que faire\u00a0?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.doesNotWork.text':
    'Vérifiez d’abord que le Bluetooth est activé, puis approchez à nouveau votre téléphone de la serrure. Toujours rien\u00a0? Nous avons d’autres conseils.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.doesNotWork.ctaText':
    'Voir les solutions',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.internet.title':
    'Ai-je besoin d’internet\u00a0?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.internet.text':
    'De nombreux parcs proposent le wifi gratuit. Internet ne sert qu’une fois, pour activer votre clé. Dès qu’elle est active dans l’application, elle ouvre la porte sans internet.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.gate.title':
    'Ma clé ouvre-t-elle la barrière du parc\u00a0?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.gate.text':
    'Seulement dans les parcs où vous vous garez près de votre hébergement. Ailleurs, adressez-vous à la réception.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.gate.ctaText':
    'Voir toutes les infos du parc',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.nightLock.doorFitting.title':
    'À quoi sert le bouton noir et vert à l’intérieur de la porte\u00a0?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.nightLock.doorFitting.text':
    'C’est le verrou de nuit. Il empêche d’ouvrir la serrure de l’extérieur.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.combibooking.withShareKey.title':
    'Me faut-il une clé pour chaque hébergement\u00a0?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.combibooking.withShareKey.text':
    'Non, une seule clé ouvre tous les hébergements de votre réservation. Vous la partagez par hébergement et par participant.',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.combibooking.withoutShareKey.title':
    'Me faut-il une clé pour chaque hébergement\u00a0?',
  'app.key.activeKeyActions.instructions.keyInstructions.faq.combibooking.withoutShareKey.text':
    'Non, une seule clé ouvre tous les hébergements de votre réservation. Pour que les participants puissent entrer aussi, connectez-vous avec vos identifiants sur leur téléphone.',

  // Help when the key does not work
  'app.key.activeKeyActions.instructions.keyIssues.title': 'Ma clé ne fonctionne pas',
  'app.key.activeKeyActions.instructions.keyIssues.subtitle': 'Les solutions à essayer',
  'app.key.activeKeyActions.instructions.keyIssues.intro.title': 'Trouvons la solution',
  'app.key.activeKeyActions.instructions.keyIssues.intro.text':
    'Essayez ces options l’une après l’autre. En général, votre clé fonctionne ensuite.',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.option': 'Option',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.appUpdate':
    'Installer la dernière version de l’application',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.restartApp':
    'Redémarrer l’application',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.reLogin': 'Se reconnecter',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.otherDevice':
    'Essayer avec un autre téléphone',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.noneWorked':
    'Rien n’y fait\u00a0? Appelez la réception, nous allons vous aider.',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.noneWorked.ctaText':
    'Appeler la réception du parc',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.appUpdate.ctaText':
    'Mettre à jour l’application',
  'app.login.reLogin.ctaText': 'Se reconnecter',

  // The access code of the facilities' doors
  'app.key.activeKeyActions.instructions.pinCode.title': 'Votre code d’accès',
  'app.key.pincode.validity': 'Votre code d’accès est valable\ndu *{from}* au *{to}*',
  'app.key.activeKeyActions.instructions.pinCode.share.title': 'Partager le code',
  'app.key.activeKeyActions.instructions.pinCode.share.subtitle': 'Pour les autres participants',
};

export default texts;
