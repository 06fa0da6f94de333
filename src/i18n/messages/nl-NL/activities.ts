const texts = {
  // A park without a programme, and a day without activities
  'app.activities.empty.title': 'Vandaag geen programma bij {0}',
  'app.activities.empty.text':
    'Trek eropuit op het park of in de omgeving. Kijk ook eens bij de faciliteiten, of vraag de receptie om een tip.',
  'app.activities.noactivitytoday': 'Geen activiteiten op deze dag',
  'app.activities.nextactivityis': 'De volgende activiteit is',

  // Details of an activity
  'app.activities.activityLocation': 'Locatie',
  'app.activities.reservationLocation': 'Aanmelden bij',
  'app.activities.minimumLength': 'Minimale lengte',
  'app.activities.minimumLength.skyflyer': '1,00 m',
  'app.activities.signupneeded.short': 'Aanmelden',
  'app.activities.signupneeded.long': 'Aanmelden is nodig',

  // Signing up; the first two stand around a number
  'app.activities.signup.openspots1': 'Er is nog plek voor ',
  'app.activities.signup.openspots2': ' pers.',
  'app.activities.signup.nospots': 'Alle plekken zijn bezet',
  'app.activities.signup.addsomeone': 'Nog iemand toevoegen',
  'app.activities.signup.limitreached': 'Er is geen plek voor meer deelnemers.',
  'app.activities.signup.contact': 'Contactgegevens',
  'app.activities.signup.childmayreturnalone': 'Mijn kind mag alleen terug naar de accommodatie',
  'app.activities.signup.overview': 'Overzicht',

  // Around the amount; the place where it is paid follows
  'app.activities.signup.deposit1': 'Voor deze activiteit betaal je een borg van ',
  'app.activities.signup.deposit2': ' bij ',
  'app.activities.signup.disclaimer':
    'Voor deze activiteit onderteken je ter plekke een risicoverklaring.',
  'app.activities.signup.failed': 'Je reservering is niet gelukt. Probeer het nog eens.',

  // To the phone's calendar
  'app.activities.addToCalendar.buttonText': 'In agenda zetten',
  'app.activities.addToCalendar.errorNoPermissionAfterRequest':
    'De app kan niet bij je agenda. Geef toegang in de instellingen van je telefoon.',
  'app.activities.addToCalendar.successTitle': 'Genoteerd',
  'app.activities.addToCalendar.successText':
    'De activiteit staat in je agenda. Je krijgt 15 minuten van tevoren een seintje.',
  'app.activities.addToCalendar.errorUnexpected':
    'De activiteit kwam niet in je agenda. Probeer het nog eens.',
};

export default texts;
