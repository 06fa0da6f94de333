import type source from '../nl-NL/activities';

const texts: Record<keyof typeof source, string> = {
  // A park without a programme, and a day without activities
  'app.activities.empty.title': 'Pas de programme à {0} aujourd’hui',
  'app.activities.empty.text':
    'Partez à la découverte du parc et des environs. Faites aussi un tour du côté des équipements, ou demandez une idée à la réception.',
  'app.activities.noactivitytoday': 'Pas d’activité ce jour-là',
  'app.activities.nextactivityis': 'Prochaine activité\u00a0:',

  // Details of an activity
  'app.activities.activityLocation': 'Lieu',
  'app.activities.reservationLocation': 'Inscription',
  'app.activities.minimumLength': 'Taille minimale\u00a0',
  'app.activities.minimumLength.skyflyer': '1,20 m',
  'app.activities.signupneeded.short': 'Sur inscription',
  'app.activities.signupneeded.long': 'Inscription nécessaire',

  // Signing up; the first two stand around a number
  'app.activities.signup.openspots1': 'Il reste de la place pour ',
  'app.activities.signup.openspots2': ' pers.',
  'app.activities.signup.nospots': 'Il n’y a plus de place',
  'app.activities.signup.addsomeone': 'Ajouter une personne',
  'app.activities.signup.limitreached': 'Il n’y a plus de place pour d’autres participants.',
  'app.activities.signup.contact': 'Vos coordonnées',
  'app.activities.signup.childmayreturnalone': 'Mon enfant peut rentrer seul à l’hébergement',
  'app.activities.signup.overview': 'Récapitulatif',

  // Around the amount; the place where it is paid follows
  'app.activities.signup.deposit1': 'Pour cette activité, une caution de ',
  'app.activities.signup.deposit2': ' est à régler sur place\u00a0: ',
  'app.activities.signup.disclaimer': 'Pour cette activité, vous signerez une décharge sur place.',
  'app.activities.signup.failed': 'La réservation n’a pas abouti. Réessayez.',

  // To the phone's calendar
  'app.activities.addToCalendar.buttonText': 'Ajouter à l’agenda',
  'app.activities.addToCalendar.errorNoPermissionAfterRequest':
    'L’application n’a pas accès à votre agenda. Autorisez l’accès dans les réglages de votre téléphone.',
  'app.activities.addToCalendar.successTitle': 'C’est noté',
  'app.activities.addToCalendar.successText':
    'L’activité est dans votre agenda. Vous recevrez un rappel 15 minutes avant.',
  'app.activities.addToCalendar.errorUnexpected':
    'L’activité n’a pas pu être ajoutée à votre agenda. Réessayez.',
};

export default texts;
