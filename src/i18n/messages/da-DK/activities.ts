import type source from '../nl-NL/activities';

const texts: Record<keyof typeof source, string> = {
  // A park without a programme, and a day without activities
  'app.activities.empty.title': 'Intet program på {0} i dag',
  'app.activities.empty.text':
    'Gå på opdagelse i parken og omegnen. Se også, hvilke faciliteter der er, eller spørg receptionen om et godt tip.',
  'app.activities.noactivitytoday': 'Ingen aktiviteter denne dag',
  'app.activities.nextactivityis': 'Næste aktivitet er',

  // Details of an activity
  'app.activities.activityLocation': 'Sted',
  'app.activities.reservationLocation': 'Tilmelding',
  'app.activities.minimumLength': 'Minimumshøjde',
  'app.activities.minimumLength.skyflyer': '1,20 m',
  'app.activities.signupneeded.short': 'Tilmelding',
  'app.activities.signupneeded.long': 'Husk at tilmelde dig',

  // Signing up; the first two stand around a number
  'app.activities.signup.openspots1': 'Der er plads til ',
  'app.activities.signup.openspots2': ' mere',
  'app.activities.signup.nospots': 'Der er ikke flere pladser',
  'app.activities.signup.addsomeone': 'Tilføj en person',
  'app.activities.signup.limitreached': 'Der er ikke plads til flere deltagere.',
  'app.activities.signup.contact': 'Kontaktoplysninger',
  'app.activities.signup.childmayreturnalone': 'Mit barn må gå alene tilbage til ferieboligen',
  'app.activities.signup.overview': 'Oversigt',

  // Around the amount; the place where it is paid follows
  'app.activities.signup.deposit1': 'Til denne aktivitet skal du lægge et depositum på ',
  'app.activities.signup.deposit2': '. Det betaler du her: ',
  'app.activities.signup.disclaimer':
    'Til denne aktivitet skal du underskrive en risikoerklæring på stedet.',
  'app.activities.signup.failed': 'Reservationen lykkedes ikke. Prøv igen.',

  // To the phone's calendar
  'app.activities.addToCalendar.buttonText': 'Føj til kalenderen',
  'app.activities.addToCalendar.errorNoPermissionAfterRequest':
    'Appen har ikke adgang til din kalender. Giv adgang i telefonens indstillinger.',
  'app.activities.addToCalendar.successTitle': 'Noteret',
  'app.activities.addToCalendar.successText':
    'Aktiviteten står i din kalender. Du får en påmindelse 15 minutter før.',
  'app.activities.addToCalendar.errorUnexpected':
    'Aktiviteten kom ikke med i din kalender. Prøv igen.',
};

export default texts;
