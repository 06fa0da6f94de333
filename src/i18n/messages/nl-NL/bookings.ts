const texts = {
  // The booking and its accommodation
  'app.reservation.reservationNr': 'Boekingsnummer',
  'app.reservation.unknownAccoNr': 'onbekend',
  'app.reservation.unitCodeIsNotConfirmed': 'voorlopig',
  'app.reservation.multipleAccommodations': 'Meerdere accommodaties',
  'app.reservation.accoInputTitle': 'Naar welke accommodatie?',
  'app.reservation.accoPlaceholder': 'Nr.',
  'app.forms.labels.accommodationnumber': 'Accommodatienummer',
  'app.forms.labels.campingNumber': 'Kampeerplaats',
  'app.forms.labels.houseNumber': 'Huisnummer',
  'app.launcher.acco': 'Accommodatie',
  'app.acco.showRoute': 'Route tonen',

  // The accommodation screen
  'app.reservation.myAccommodation.title': 'Je accommodatie',
  'app.reservation.myAccommodation.subtitle': 'Foto’s, plattegrond en kenmerken',
  'app.reservation.myAccommodation.photos': 'Foto’s',
  'app.reservation.myAccommodation.plans': 'Plattegrond',
  'app.reservation.myAccommodation.features': 'Kenmerken',
  'app.reservation.myAccommodation.camping': 'Camping',
  'app.reservation.myAccommodation.campingFacilities': 'Faciliteiten op de camping',
  'app.reservation.myAccommodation.disclaimer':
    'Foto’s, plattegronden en omschrijvingen geven een goede indruk. Jouw accommodatie kan er net iets anders uitzien.',

  // The travel company
  'app.reservation.companions': 'Reisgezelschap',
  'app.reservation.companions.myData': 'Je gegevens',
  'app.reservation.companions.contactData': 'Gegevens van de contactpersoon',
  'app.reservation.companions.mainTenant': 'Hoofdboeker',
  'app.reservation.companions.accommodationContact': 'Contactpersoon voor de accommodatie',
  'app.reservation.companions.myCompanions': 'Je reisgenoten',
  'app.reservation.companions.add.title': 'Komt er nog iemand mee?',
  'app.reservation.companions.add.part1': 'Voeg reisgenoten toe of verwijder ze in',
  'app.reservation.companions.add.part2': 'je account',
  'app.reservation.companions.data': 'Gegevens:',
  'app.reservation.companions.sameAddress': 'Zelfde adres als',
  'app.reservation.companions.addAddress': 'Ander adres invullen',
  'app.reservation.companions.changeAddress': 'Adres wijzigen',
  'app.reservation.companions.emailaddress.placeholder': 'naam@example.com',

  // Extras
  'app.extra.title': 'Extra’s',
  'app.extra.showmore': 'Alle extra’s',
  'app.extra.noExtras': 'Zin in iets extra’s?',
  'app.extra.addFootnoteBeforeHoliday':
    'Voeg extra’s toe aan je boeking, dan is alles geregeld als je aankomt.',
  'app.extra.addFootnoteDuringHoliday': 'Bel de receptie, dan regelen we het voor je.',
  'app.extra.add': 'Extra’s toevoegen',
  'app.extra.callReception': 'Receptie bellen',
  'app.extra.pendingPayment': 'Nog te betalen',
  'app.conversation.paid': 'Betaald',

  // The damage report
  'app.reservation.damageReportTitle': 'Is er iets kapot?',
  'app.reservation.damageReportText':
    'Laat het de receptie weten, dan helpen we je zo snel mogelijk. Kopieer deze gegevens en geef ze door.',
  'app.reservation.damageReport.bookingReferenceShort': 'Boeking',
  'app.reservation.damageReport.accoNumberShort': 'Accommodatie',
  'app.reservation.damageReport.openWhatsapp': 'App ons via WhatsApp',

  // A booking that somebody shared
  'app.reservations.sharedBooking': 'Met jou gedeeld',
  'app.reservations.sharedBookingGone': 'Deze gedeelde boeking bestaat niet meer.',
  'app.reservations.sharedBookingDelete': 'Gedeelde boeking verwijderen',
  'app.reservations.sharedBookingDelete.title': 'Gedeelde boeking verwijderen?',
  'app.reservations.sharedBookingDelete.text':
    'Weet je het zeker? De gedeelde sleutel verdwijnt dan ook van je telefoon.',
  'app.reservations.sharedBookingDelete.confirm': 'Verwijderen',

  // The lists of bookings
  'app.reservations.grouping.active': 'Actueel',
  'app.reservations.grouping.past': 'Afgelopen',
  'app.reservations.grouping.cancelled': 'Geannuleerd',

  // The badge splits this text at the number
  'app.reservations.numberOfNights': 'nog\n*{0}*\n{1}',

  // What is left to do, and booking again
  'app.launcher.openTasks': 'Nog {0} stappen te gaan',
  'app.launcher.openTask': 'Nog 1 stap te gaan',
  'app.reservation.past.bookAgainTVK': 'Boek dit park opnieuw',
  'app.reservation.past.bookAgainORX': 'Boek dit resort opnieuw',

  // Adding a booking
  'app.reservation.add': 'Boeking toevoegen',
  'app.reservation.add.subtitle': 'Met je boekingsnummer',
  'app.attachreservation.description': 'Je boekingsnummer staat in de bevestigingsmail.',
  'app.attachreservation.inputTitle': 'Boekingsnummer',
  'app.attachreservation.cta': 'Toevoegen',
  'app.attachreservation.noBooking.part1': 'Nog geen boeking?',
  'app.attachreservation.noBooking.part2': 'Boek je vakantie',
  'app.attachreservation.error.otherSystemBooking':
    'Britse boekingen werken helaas niet in deze app.',
  'app.attachreservation.error.processing':
    'We verwerken je boeking nog. Probeer het later nog eens of vraag het de receptie.',
  'app.attachreservation.error.notSupported':
    'Deze boeking kun je niet toevoegen aan de app. De receptie helpt je graag verder.',
  'app.attachreservation.error.list':
    'Je boeking is toegevoegd, maar we kunnen je boekingen nu niet laden. Probeer het nog eens.',
  'app.attachreservation.error.generic': 'Dat lukte niet. Probeer het over een minuut nog eens.',
  'app.attachreservation.error.otherEmail':
    'Deze boeking staat op een ander e\u2011mailadres. Log in met het adres waarmee je hebt geboekt.',
  'app.attachreservation.error.notFound':
    'We vinden geen boeking met dit nummer. Kijk\u00a0het\u00a0even\u00a0na.',
  'app.attachreservation.error.emailMismatch.title': 'Oeps',
  'app.attachreservation.error.emailMismatch.text':
    'Deze boeking hoort bij:\n{0}\n\nLog in met dat adres of probeer een ander boekingsnummer.',
  'app.login.serverError': 'Dat lukte niet. Probeer het over een minuut nog eens.',
};

export default texts;
