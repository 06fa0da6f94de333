import type source from '../nl-NL/bookings';

const texts: Record<keyof typeof source, string> = {
  // The booking and its accommodation
  'app.reservation.reservationNr': 'Buchungsnummer',
  'app.reservation.unknownAccoNr': 'unbekannt',
  'app.reservation.unitCodeIsNotConfirmed': 'vorläufig',
  'app.reservation.multipleAccommodations': 'Mehrere Unterkünfte',
  'app.reservation.accoInputTitle': 'Zu welcher Unterkunft?',
  'app.reservation.accoPlaceholder': 'Nr.',
  'app.forms.labels.accommodationnumber': 'Unterkunftsnummer',
  'app.forms.labels.campingNumber': 'Stellplatz',
  'app.forms.labels.houseNumber': 'Hausnummer',
  'app.launcher.acco': 'Unterkunft',
  'app.acco.showRoute': 'Route anzeigen',

  // The accommodation screen
  'app.reservation.myAccommodation.title': 'Ihre Unterkunft',
  'app.reservation.myAccommodation.subtitle': 'Fotos, Grundriss und Ausstattung',
  'app.reservation.myAccommodation.photos': 'Fotos',
  'app.reservation.myAccommodation.plans': 'Grundriss',
  'app.reservation.myAccommodation.features': 'Ausstattung',
  'app.reservation.myAccommodation.camping': 'Camping',
  'app.reservation.myAccommodation.campingFacilities': 'Einrichtungen auf dem Campingplatz',
  'app.reservation.myAccommodation.disclaimer':
    'Fotos, Grundrisse und Beschreibungen vermitteln einen guten Eindruck. Ihre Unterkunft kann etwas anders aussehen.',

  // The travel company
  'app.reservation.companions': 'Reisegruppe',
  'app.reservation.companions.myData': 'Ihre Daten',
  'app.reservation.companions.contactData': 'Daten der Kontaktperson',
  'app.reservation.companions.mainTenant': 'Hauptbucher',
  'app.reservation.companions.accommodationContact': 'Kontaktperson für die Unterkunft',
  'app.reservation.companions.myCompanions': 'Ihre Mitreisenden',
  'app.reservation.companions.add.title': 'Kommt noch jemand mit?',
  'app.reservation.companions.add.part1': 'Mitreisende hinzufügen oder entfernen können Sie in',
  'app.reservation.companions.add.part2': 'Ihrem Konto',
  'app.reservation.companions.data': 'Daten:',
  'app.reservation.companions.sameAddress': 'Gleiche Adresse wie',
  'app.reservation.companions.addAddress': 'Andere Adresse eingeben',
  'app.reservation.companions.changeAddress': 'Adresse ändern',
  'app.reservation.companions.emailaddress.placeholder': 'name@example.com',

  // Extras
  'app.extra.title': 'Extras',
  'app.extra.showmore': 'Alle Extras',
  'app.extra.noExtras': 'Darf es noch etwas sein?',
  'app.extra.addFootnoteBeforeHoliday':
    'Buchen Sie Ihre Extras gleich dazu, dann ist bei der Ankunft alles geregelt.',
  'app.extra.addFootnoteDuringHoliday': 'Rufen Sie die Rezeption an, wir kümmern uns darum.',
  'app.extra.add': 'Extras hinzufügen',
  'app.extra.callReception': 'Rezeption anrufen',
  'app.extra.pendingPayment': 'Noch zu bezahlen',
  'app.conversation.paid': 'Bezahlt',

  // The damage report
  'app.reservation.damageReportTitle': 'Ist etwas kaputt?',
  'app.reservation.damageReportText':
    'Sagen Sie der Rezeption Bescheid, wir helfen Ihnen so schnell wie möglich. Diese Angaben können Sie kopieren und mitschicken.',
  'app.reservation.damageReport.bookingReferenceShort': 'Buchung',
  'app.reservation.damageReport.accoNumberShort': 'Unterkunft',
  'app.reservation.damageReport.openWhatsapp': 'Per WhatsApp schreiben',

  // A booking that somebody shared
  'app.reservations.sharedBooking': 'Mit Ihnen geteilt',
  'app.reservations.sharedBookingGone': 'Diese geteilte Buchung gibt es nicht mehr.',
  'app.reservations.sharedBookingDelete': 'Geteilte Buchung entfernen',
  'app.reservations.sharedBookingDelete.title': 'Geteilte Buchung entfernen?',
  'app.reservations.sharedBookingDelete.text':
    'Sind Sie sicher? Der geteilte Schlüssel verschwindet dann auch von Ihrem Handy.',
  'app.reservations.sharedBookingDelete.confirm': 'Entfernen',

  // The lists of bookings
  'app.reservations.grouping.active': 'Aktuell',
  'app.reservations.grouping.past': 'Vergangen',
  'app.reservations.grouping.cancelled': 'Storniert',

  // The badge splits this text at the number
  'app.reservations.numberOfNights': 'noch\n*{0}*\n{1}',

  // What is left to do, and booking again
  'app.launcher.openTasks': 'Noch {0} Schritte',
  'app.launcher.openTask': 'Noch 1 Schritt',
  'app.reservation.past.bookAgainTVK': 'Diesen Park wieder buchen',
  'app.reservation.past.bookAgainORX': 'Dieses Resort wieder buchen',

  // Adding a booking
  'app.reservation.add': 'Buchung hinzufügen',
  'app.reservation.add.subtitle': 'Mit Ihrer Buchungsnummer',
  'app.attachreservation.description': 'Ihre Buchungsnummer steht in der Bestätigungsmail.',
  'app.attachreservation.inputTitle': 'Buchungsnummer',
  'app.attachreservation.cta': 'Hinzufügen',
  'app.attachreservation.noBooking.part1': 'Noch keine Buchung?',
  'app.attachreservation.noBooking.part2': 'Urlaub buchen',
  'app.attachreservation.error.otherSystemBooking':
    'Buchungen aus Großbritannien funktionieren in dieser App leider nicht.',
  'app.attachreservation.error.processing':
    'Wir bearbeiten Ihre Buchung noch. Versuchen Sie es später noch einmal oder fragen Sie die Rezeption.',
  'app.attachreservation.error.notSupported':
    'Diese Buchung lässt sich in der App nicht hinzufügen. Die Rezeption hilft Ihnen gern weiter.',
  'app.attachreservation.error.list':
    'Ihre Buchung ist hinzugefügt, aber wir können Ihre Buchungen gerade nicht laden. Bitte versuchen Sie es noch einmal.',
  'app.attachreservation.error.generic':
    'Das hat nicht geklappt. Versuchen Sie es bitte gleich noch einmal.',
  'app.attachreservation.error.otherEmail':
    'Diese Buchung gehört zu einer anderen E\u2011Mail-Adresse. Bitte melden Sie sich mit dieser Adresse\u00a0an.',
  'app.attachreservation.error.notFound':
    'Wir finden keine Buchung mit dieser Nummer. Schauen Sie bitte noch einmal nach.',
  'app.attachreservation.error.emailMismatch.title': 'Hoppla',
  'app.attachreservation.error.emailMismatch.text':
    'Diese Buchung gehört zu:\n{0}\n\nMelden Sie sich mit dieser Adresse an oder versuchen Sie es mit einer anderen Buchungsnummer.',
  'app.login.serverError': 'Das hat nicht geklappt. Versuchen Sie es bitte gleich noch einmal.',
};

export default texts;
