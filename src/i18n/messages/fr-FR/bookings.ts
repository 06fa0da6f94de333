import type source from '../nl-NL/bookings';

const texts: Record<keyof typeof source, string> = {
  // The booking and its accommodation
  'app.reservation.reservationNr': 'Numéro de réservation\u00a0',
  'app.reservation.unknownAccoNr': 'inconnu',
  'app.reservation.unitCodeIsNotConfirmed': 'provisoire',
  'app.reservation.multipleAccommodations': 'Plusieurs hébergements',
  'app.reservation.accoInputTitle': 'Vers quel hébergement\u00a0?',
  'app.reservation.accoPlaceholder': 'N°',
  'app.forms.labels.accommodationnumber': 'Numéro d’hébergement',
  'app.forms.labels.campingNumber': 'Emplacement',
  'app.forms.labels.houseNumber': 'Numéro',
  'app.launcher.acco': 'Hébergement',
  'app.acco.showRoute': 'Voir l’itinéraire',

  // The accommodation screen
  'app.reservation.myAccommodation.title': 'Votre hébergement',
  'app.reservation.myAccommodation.subtitle': 'Photos, plan et détails',
  'app.reservation.myAccommodation.photos': 'Photos',
  'app.reservation.myAccommodation.plans': 'Plan',
  'app.reservation.myAccommodation.features': 'Détails',
  'app.reservation.myAccommodation.camping': 'Camping',
  'app.reservation.myAccommodation.campingFacilities': 'Équipements du camping',
  'app.reservation.myAccommodation.disclaimer':
    'Les photos, plans et descriptions donnent une bonne idée des lieux. Votre hébergement peut être un peu différent.',

  // The travel company
  'app.reservation.companions': 'Votre groupe',
  'app.reservation.companions.myData': 'Vos informations',
  'app.reservation.companions.contactData': 'Informations du contact',
  'app.reservation.companions.mainTenant': 'Titulaire de la réservation',
  'app.reservation.companions.accommodationContact': 'Contact pour l’hébergement',
  'app.reservation.companions.myCompanions': 'Autres participants',
  'app.reservation.companions.add.title': 'Quelqu’un d’autre vous accompagne\u00a0?',
  'app.reservation.companions.add.part1': 'Ajoutez ou retirez des participants depuis',
  'app.reservation.companions.add.part2': 'votre compte',
  'app.reservation.companions.data': 'Informations\u00a0:',
  'app.reservation.companions.sameAddress': 'Adresse partagée avec',
  'app.reservation.companions.addAddress': 'Saisir une autre adresse',
  'app.reservation.companions.changeAddress': 'Modifier l’adresse',
  'app.reservation.companions.emailaddress.placeholder': 'nom@example.com',

  // Extras
  'app.extra.title': 'Extras',
  'app.extra.showmore': 'Tous les extras',
  'app.extra.noExtras': 'Envie d’un petit plus\u00a0?',
  'app.extra.addFootnoteBeforeHoliday':
    'Ajoutez vos extras dès maintenant\u00a0: tout sera prêt à votre arrivée.',
  'app.extra.addFootnoteDuringHoliday': 'Appelez la réception, nous nous occupons de tout.',
  'app.extra.add': 'Ajouter des extras',
  'app.extra.callReception': 'Appeler la réception',
  'app.extra.pendingPayment': 'À payer',
  'app.conversation.paid': 'Payé',

  // The damage report
  'app.reservation.damageReportTitle': 'Quelque chose est cassé\u00a0?',
  'app.reservation.damageReportText':
    'Prévenez la réception, nous vous aiderons au plus vite. Copiez ces informations et transmettez-les.',
  'app.reservation.damageReport.bookingReferenceShort': 'Réservation\u00a0',
  'app.reservation.damageReport.accoNumberShort': 'Hébergement\u00a0',
  'app.reservation.damageReport.openWhatsapp': 'Écrire sur WhatsApp',

  // A booking that somebody shared
  'app.reservations.sharedBooking': 'Partagée avec vous',
  'app.reservations.sharedBookingGone': 'Cette réservation partagée n’existe plus.',
  'app.reservations.sharedBookingDelete': 'Retirer la réservation partagée',
  'app.reservations.sharedBookingDelete.title': 'Retirer la réservation partagée\u00a0?',
  'app.reservations.sharedBookingDelete.text':
    'La clé partagée disparaîtra aussi de votre téléphone. Voulez-vous continuer\u00a0?',
  'app.reservations.sharedBookingDelete.confirm': 'Retirer',

  // The lists of bookings
  'app.reservations.grouping.active': 'En cours',
  'app.reservations.grouping.past': 'Passée',
  'app.reservations.grouping.cancelled': 'Annulée',

  // The badge splits this text at the number
  'app.reservations.numberOfNights': '*{0}*\n{1}\nencore',

  // What is left to do, and booking again
  'app.launcher.openTasks': 'Encore {0} étapes',
  'app.launcher.openTask': 'Encore 1 étape',
  'app.reservation.past.bookAgainTVK': 'Réserver à nouveau ce parc',
  'app.reservation.past.bookAgainORX': 'Réserver à nouveau ce resort',

  // Adding a booking
  'app.reservation.add': 'Ajouter une réservation',
  'app.reservation.add.subtitle': 'Avec votre numéro de réservation',
  'app.attachreservation.description': 'Votre numéro figure dans l’e\u2011mail de confirmation.',
  'app.attachreservation.inputTitle': 'Numéro de réservation',
  'app.attachreservation.cta': 'Ajouter',
  'app.attachreservation.noBooking.part1': 'Pas encore de réservation\u00a0?',
  'app.attachreservation.noBooking.part2': 'Réservez vos vacances',
  'app.attachreservation.error.otherSystemBooking':
    'Les réservations britanniques ne fonctionnent pas dans cette application.',
  'app.attachreservation.error.processing':
    'Votre réservation est en cours de traitement. Réessayez plus tard ou contactez la réception.',
  'app.attachreservation.error.notSupported':
    'Cette réservation ne peut pas être ajoutée à l’application. La réception vous aidera volontiers.',
  'app.attachreservation.error.list':
    'Votre réservation est ajoutée, mais nous ne pouvons pas charger vos réservations. Veuillez réessayer.',
  'app.attachreservation.error.generic': 'Cela n’a pas fonctionné. Réessayez dans une minute.',
  'app.attachreservation.error.otherEmail':
    'Cette réservation est liée à une autre adresse e\u2011mail. Connectez-vous avec celle que vous avez utilisée pour réserver.',
  'app.attachreservation.error.notFound':
    'Nous ne trouvons pas de réservation avec ce numéro. Vérifiez-le et réessayez.',
  'app.attachreservation.error.emailMismatch.title': 'Oups',
  'app.attachreservation.error.emailMismatch.text':
    'Cette réservation est liée à\u00a0:\n{0}\n\nConnectez-vous avec cette adresse ou essayez un autre numéro de réservation.',
  'app.login.serverError': 'Cela n’a pas fonctionné. Réessayez dans une minute.',
};

export default texts;
