import type source from '../nl-NL/activities';

const texts: Record<keyof typeof source, string> = {
  // A park without a programme, and a day without activities
  'app.activities.empty.title': 'No activities at {0} today',
  'app.activities.empty.text':
    'Explore the park or the area around it. Take a look at the facilities too, or ask reception for a tip.',
  'app.activities.noactivitytoday': 'No activities on this day',
  'app.activities.nextactivityis': 'The next activity is',

  // Details of an activity
  'app.activities.activityLocation': 'Location',
  'app.activities.reservationLocation': 'Sign up at',
  'app.activities.minimumLength': 'Minimum height',
  'app.activities.minimumLength.skyflyer': '1.00 m',
  'app.activities.signupneeded.short': 'Sign up',
  'app.activities.signupneeded.long': 'You need to sign up',

  // Signing up; the first two stand around a number
  'app.activities.signup.openspots1': 'There’s room for ',
  'app.activities.signup.openspots2': ' more',
  'app.activities.signup.nospots': 'There are no places left',
  'app.activities.signup.addsomeone': 'Add someone',
  'app.activities.signup.limitreached': 'There’s no room for more participants.',
  'app.activities.signup.contact': 'Contact details',
  'app.activities.signup.childmayreturnalone': 'My child may go back to the accommodation alone',
  'app.activities.signup.overview': 'Summary',

  // Around the amount; the place where it is paid follows
  'app.activities.signup.deposit1': 'This activity requires a deposit of ',
  'app.activities.signup.deposit2': ', payable at ',
  'app.activities.signup.disclaimer':
    'Before you start, you’ll sign a form saying that you take part at your own risk.',
  'app.activities.signup.failed': 'Your reservation didn’t go through. Please try again.',

  // To the phone's calendar
  'app.activities.addToCalendar.buttonText': 'Add to calendar',
  'app.activities.addToCalendar.errorNoPermissionAfterRequest':
    'The app can’t open your calendar. Allow access in your phone’s settings.',
  'app.activities.addToCalendar.successTitle': 'All set',
  'app.activities.addToCalendar.successText':
    'The activity is in your calendar. You’ll get a reminder 15 minutes before.',
  'app.activities.addToCalendar.errorUnexpected':
    'The activity didn’t make it into your calendar. Please try again.',
};

export default texts;
