import type source from '../nl-NL/activities';

const texts: Record<keyof typeof source, string> = {
  // A park without a programme, and a day without activities
  'app.activities.empty.title': 'Heute kein Programm bei {0}',
  'app.activities.empty.text':
    'Entdecken Sie den Park und die Umgebung. Schauen Sie auch bei den Einrichtungen vorbei oder fragen Sie die Rezeption nach einem Tipp.',
  'app.activities.noactivitytoday': 'Keine Aktivitäten an diesem Tag',
  'app.activities.nextactivityis': 'Nächste Aktivität:',

  // Details of an activity
  'app.activities.activityLocation': 'Ort',
  'app.activities.reservationLocation': 'Anmeldung bei',
  'app.activities.minimumLength': 'Mindestgröße',
  'app.activities.minimumLength.skyflyer': '1,20 Meter',
  'app.activities.signupneeded.short': 'Mit Anmeldung',
  'app.activities.signupneeded.long': 'Anmeldung nötig',

  // Signing up; the first two stand around a number
  'app.activities.signup.openspots1': 'Plätze: noch ',
  'app.activities.signup.openspots2': ' frei',
  'app.activities.signup.nospots': 'Leider ist alles ausgebucht',
  'app.activities.signup.addsomeone': 'Weitere Person hinzufügen',
  'app.activities.signup.limitreached': 'Für weitere Personen ist kein Platz mehr.',
  'app.activities.signup.contact': 'Kontaktdaten',
  'app.activities.signup.childmayreturnalone': 'Mein Kind darf allein zur Unterkunft zurückgehen',
  'app.activities.signup.overview': 'Übersicht',

  // Around the amount; the place where it is paid follows
  'app.activities.signup.deposit1': 'Für diese Aktivität zahlen Sie eine Kaution von ',
  'app.activities.signup.deposit2': ' direkt vor Ort: ',
  'app.activities.signup.disclaimer':
    'Für diese Aktivität unterschreiben Sie vor Ort eine Risikoerklärung.',
  'app.activities.signup.failed':
    'Die Reservierung hat nicht geklappt. Versuchen Sie es noch einmal.',

  // To the phone's calendar
  'app.activities.addToCalendar.buttonText': 'In den Kalender eintragen',
  'app.activities.addToCalendar.errorNoPermissionAfterRequest':
    'Die App kann Ihren Kalender nicht öffnen. Erlauben Sie den Zugriff in den Einstellungen Ihres Handys.',
  'app.activities.addToCalendar.successTitle': 'Notiert',
  'app.activities.addToCalendar.successText':
    'Die Aktivität steht in Ihrem Kalender. 15 Minuten vorher werden Sie erinnert.',
  'app.activities.addToCalendar.errorUnexpected':
    'Die Aktivität ließ sich nicht eintragen. Versuchen Sie es noch einmal.',
};

export default texts;
