import type source from '../nl-NL/bookings';

const texts: Record<keyof typeof source, string> = {
  // The booking and its accommodation
  'app.reservation.reservationNr': 'Booking number',
  'app.reservation.unknownAccoNr': 'unknown',
  'app.reservation.unitCodeIsNotConfirmed': 'provisional',
  'app.reservation.multipleAccommodations': 'Multiple accommodations',
  'app.reservation.accoInputTitle': 'Which accommodation?',
  'app.reservation.accoPlaceholder': 'No.',
  'app.forms.labels.accommodationnumber': 'Accommodation number',
  'app.forms.labels.campingNumber': 'Pitch',
  'app.forms.labels.houseNumber': 'House number',
  'app.launcher.acco': 'Accommodation',
  'app.acco.showRoute': 'Show route',

  // The accommodation screen
  'app.reservation.myAccommodation.title': 'Your accommodation',
  'app.reservation.myAccommodation.subtitle': 'Photos, floor plan and features',
  'app.reservation.myAccommodation.photos': 'Photos',
  'app.reservation.myAccommodation.plans': 'Floor plans',
  'app.reservation.myAccommodation.features': 'Features',
  'app.reservation.myAccommodation.camping': 'Campsite',
  'app.reservation.myAccommodation.campingFacilities': 'Campsite facilities',
  'app.reservation.myAccommodation.disclaimer':
    'Photos, floor plans and descriptions give a good impression. Your own accommodation may look a little different.',

  // The travel company
  'app.reservation.companions': 'Travel party',
  'app.reservation.companions.myData': 'Your details',
  'app.reservation.companions.contactData': 'Contact person’s details',
  'app.reservation.companions.mainTenant': 'Lead guest',
  'app.reservation.companions.accommodationContact': 'Contact for the accommodation',
  'app.reservation.companions.myCompanions': 'Your companions',
  'app.reservation.companions.add.title': 'Is anyone else coming?',
  'app.reservation.companions.add.part1': 'Add or remove companions in',
  'app.reservation.companions.add.part2': 'your account',
  'app.reservation.companions.data': 'Details:',
  'app.reservation.companions.sameAddress': 'Same address as',
  'app.reservation.companions.addAddress': 'Enter another address',
  'app.reservation.companions.changeAddress': 'Change address',
  'app.reservation.companions.emailaddress.placeholder': 'you@example.com',

  // Extras
  'app.extra.title': 'Extras',
  'app.extra.showmore': 'All extras',
  'app.extra.noExtras': 'How about something extra?',
  'app.extra.addFootnoteBeforeHoliday':
    'Add extras to your booking now and they’ll be ready when you arrive.',
  'app.extra.addFootnoteDuringHoliday': 'Call reception and we’ll take care of it.',
  'app.extra.add': 'Add extras',
  'app.extra.callReception': 'Call reception',
  'app.extra.pendingPayment': 'Not paid yet',
  'app.conversation.paid': 'Paid',

  // The damage report
  'app.reservation.damageReportTitle': 'Is something broken?',
  'app.reservation.damageReportText':
    'Let reception know and we’ll help as soon as we can. Copy these details and pass them on.',
  'app.reservation.damageReport.bookingReferenceShort': 'Booking',
  'app.reservation.damageReport.accoNumberShort': 'Accommodation',
  'app.reservation.damageReport.openWhatsapp': 'Message us on WhatsApp',

  // A booking that somebody shared
  'app.reservations.sharedBooking': 'Shared with you',
  'app.reservations.sharedBookingGone': 'This shared booking no longer exists.',
  'app.reservations.sharedBookingDelete': 'Remove shared booking',
  'app.reservations.sharedBookingDelete.title': 'Remove shared booking?',
  'app.reservations.sharedBookingDelete.text':
    'Are you sure? The shared key will disappear from your phone too.',
  'app.reservations.sharedBookingDelete.confirm': 'Remove',

  // The lists of bookings
  'app.reservations.grouping.active': 'Current',
  'app.reservations.grouping.past': 'Past',
  'app.reservations.grouping.cancelled': 'Cancelled',

  // The badge splits this text at the number
  'app.reservations.numberOfNights': '*{0}*\n{1}\nto go',

  // What is left to do, and booking again
  'app.launcher.openTasks': '{0} steps to go',
  'app.launcher.openTask': '1 step to go',
  'app.reservation.past.bookAgainTVK': 'Book this park again',
  'app.reservation.past.bookAgainORX': 'Book this resort again',

  // Adding a booking
  'app.reservation.add': 'Add a booking',
  'app.reservation.add.subtitle': 'With your booking number',
  'app.attachreservation.description': 'Your booking number is in the confirmation email.',
  'app.attachreservation.inputTitle': 'Booking number',
  'app.attachreservation.cta': 'Add',
  'app.attachreservation.noBooking.part1': 'No booking yet?',
  'app.attachreservation.noBooking.part2': 'Book your holiday',
  'app.attachreservation.error.otherSystemBooking': 'Sorry, UK bookings don’t work in this app.',
  'app.attachreservation.error.processing':
    'We’re still processing your booking. Try again later or ask\u00a0reception.',
  'app.attachreservation.error.notSupported':
    'This booking can’t be added in the app. Reception will be happy to help.',
  'app.attachreservation.error.list':
    'Your booking has been added, but we can’t load your bookings right now. Please try again.',
  'app.attachreservation.error.generic': 'That didn’t work. Try again in a minute.',
  'app.attachreservation.error.otherEmail':
    'This booking belongs to another email address. Log in with the one you booked with.',
  'app.attachreservation.error.notFound':
    'We can’t find a booking with this number. Please\u00a0check\u00a0it.',
  'app.attachreservation.error.emailMismatch.title': 'Oops',
  'app.attachreservation.error.emailMismatch.text':
    'This booking belongs to:\n{0}\n\nLog in with that address or try another number.',
  'app.login.serverError': 'That didn’t work. Try again in a minute.',
};

export default texts;
