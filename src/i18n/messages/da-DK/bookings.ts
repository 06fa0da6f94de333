import type source from '../nl-NL/bookings';

const texts: Record<keyof typeof source, string> = {
  // The booking and its accommodation
  'app.reservation.reservationNr': 'Bookingnummer',
  'app.reservation.unknownAccoNr': 'ukendt',
  'app.reservation.unitCodeIsNotConfirmed': 'foreløbig',
  'app.reservation.multipleAccommodations': 'Flere ferieboliger',
  'app.reservation.accoInputTitle': 'Til hvilken feriebolig?',
  'app.reservation.accoPlaceholder': 'Nr.',
  'app.forms.labels.accommodationnumber': 'Hus- eller pladsnummer',
  'app.forms.labels.campingNumber': 'Plads',
  'app.forms.labels.houseNumber': 'Husnummer',
  'app.launcher.acco': 'Feriebolig',
  'app.acco.showRoute': 'Vis rute',

  // The accommodation screen
  'app.reservation.myAccommodation.title': 'Din feriebolig',
  'app.reservation.myAccommodation.subtitle': 'Billeder, plantegning og udstyr',
  'app.reservation.myAccommodation.photos': 'Billeder',
  'app.reservation.myAccommodation.plans': 'Plantegning',
  'app.reservation.myAccommodation.features': 'Udstyr',
  'app.reservation.myAccommodation.camping': 'Camping',
  'app.reservation.myAccommodation.campingFacilities': 'Faciliteter på campingpladsen',
  'app.reservation.myAccommodation.disclaimer':
    'Billeder, plantegninger og beskrivelser giver et godt indtryk. Din feriebolig kan se lidt anderledes ud.',

  // The travel company
  'app.reservation.companions': 'Dit rejsefølge',
  'app.reservation.companions.myData': 'Dine oplysninger',
  'app.reservation.companions.contactData': 'Kontaktpersonens oplysninger',
  'app.reservation.companions.mainTenant': 'Hovedbooker',
  'app.reservation.companions.accommodationContact': 'Kontaktperson for ferieboligen',
  'app.reservation.companions.myCompanions': 'Dine medrejsende',
  'app.reservation.companions.add.title': 'Kommer der flere med?',
  'app.reservation.companions.add.part1': 'Tilføj eller fjern medrejsende på',
  'app.reservation.companions.add.part2': 'din konto',
  'app.reservation.companions.data': 'Oplysninger:',
  'app.reservation.companions.sameAddress': 'Samme adresse som',
  'app.reservation.companions.addAddress': 'Indtast en anden adresse',
  'app.reservation.companions.changeAddress': 'Ret adressen',
  'app.reservation.companions.emailaddress.placeholder': 'navn@example.com',

  // Extras
  'app.extra.title': 'Tilvalg',
  'app.extra.showmore': 'Alle tilvalg',
  'app.extra.noExtras': 'Lyst til lidt ekstra?',
  'app.extra.addFootnoteBeforeHoliday':
    'Føj tilvalg til din booking nu, så er alt på plads, når du kommer.',
  'app.extra.addFootnoteDuringHoliday': 'Ring til receptionen, så ordner vi det for dig.',
  'app.extra.add': 'Tilføj tilvalg',
  'app.extra.callReception': 'Ring til receptionen',
  'app.extra.pendingPayment': 'Ikke betalt endnu',
  'app.conversation.paid': 'Betalt',

  // The damage report
  'app.reservation.damageReportTitle': 'Er noget gået i stykker?',
  'app.reservation.damageReportText':
    'Sig det til receptionen, så hjælper vi dig hurtigst muligt. Kopiér oplysningerne her, og send dem med.',
  'app.reservation.damageReport.bookingReferenceShort': 'Booking',
  'app.reservation.damageReport.accoNumberShort': 'Feriebolig',
  'app.reservation.damageReport.openWhatsapp': 'Skriv på WhatsApp',

  // A booking that somebody shared
  'app.reservations.sharedBooking': 'Delt med dig',
  'app.reservations.sharedBookingGone': 'Den delte booking findes ikke længere.',
  'app.reservations.sharedBookingDelete': 'Fjern den delte booking',
  'app.reservations.sharedBookingDelete.title': 'Vil du fjerne den delte booking?',
  'app.reservations.sharedBookingDelete.text':
    'Er du sikker? Den delte nøgle forsvinder også fra din\u00a0telefon.',
  'app.reservations.sharedBookingDelete.confirm': 'Fjern',

  // The lists of bookings
  'app.reservations.grouping.active': 'Aktuelle',
  'app.reservations.grouping.past': 'Tidligere',
  'app.reservations.grouping.cancelled': 'Annulleret',

  // The badge splits this text at the number
  'app.reservations.numberOfNights': '*{0}*\n{1}\ntilbage',

  // What is left to do, and booking again
  'app.launcher.openTasks': '{0} trin tilbage',
  'app.launcher.openTask': '1 trin tilbage',
  'app.reservation.past.bookAgainTVK': 'Book parken igen',
  'app.reservation.past.bookAgainORX': 'Book resortet igen',

  // Adding a booking
  'app.reservation.add': 'Tilføj booking',
  'app.reservation.add.subtitle': 'Med dit bookingnummer',
  'app.attachreservation.description': 'Dit bookingnummer står i bekræftelsesmailen.',
  'app.attachreservation.inputTitle': 'Bookingnummer',
  'app.attachreservation.cta': 'Tilføj',
  'app.attachreservation.noBooking.part1': 'Har du ingen booking endnu?',
  'app.attachreservation.noBooking.part2': 'Book din ferie',
  'app.attachreservation.error.otherSystemBooking':
    'Britiske bookinger virker desværre ikke i denne app.',
  'app.attachreservation.error.processing':
    'Vi er ved at behandle din booking. Prøv igen senere, eller spørg receptionen.',
  'app.attachreservation.error.notSupported':
    'Denne booking kan ikke tilføjes i appen. Receptionen hjælper dig gerne.',
  'app.attachreservation.error.list':
    'Din booking er tilføjet, men vi kan ikke hente dine bookinger lige nu. Prøv igen.',
  'app.attachreservation.error.generic': 'Det lykkedes ikke. Prøv igen om et minut.',
  'app.attachreservation.error.otherEmail':
    'Denne booking hører til en anden e\u2011mailadresse. Log ind med den adresse, du bookede med.',
  'app.attachreservation.error.notFound':
    'Vi kan ikke finde en booking med det nummer. Tjek det lige en gang til.',
  'app.attachreservation.error.emailMismatch.title': 'Ups',
  'app.attachreservation.error.emailMismatch.text':
    'Denne booking hører til:\n{0}\n\nLog ind med den adresse, eller prøv et andet\u00a0bookingnummer.',
  'app.login.serverError': 'Det lykkedes ikke. Prøv igen om et minut.',
};

export default texts;
