import { web } from '@/core/web';
import type source from '../nl-NL/forms';

const texts: Record<keyof typeof source, string> = {
  // The tabs of the steps: one short line, until the step has its value
  'app.forms.step.who.summaryTitle': 'Who',
  'app.forms.step.amount.summaryTitle': 'How many',
  'app.forms.step.date.summaryTitle': 'Which day',
  'app.forms.step.time.summaryTitle': 'What time',
  'app.forms.step.selection.summaryTitle': 'Selection',
  'app.forms.step.details.summaryTitle': 'Details',
  'app.forms.step.payment.summaryTitle': 'Payment',

  // Shown in lower case, so the German text does without a noun
  'app.forms.step.date.other': 'another day',

  // The steps
  'app.forms.step.who.title': 'How many of you are coming?',
  'app.forms.validation.peoplelimitreached.part1': 'We’d love to have you!',
  'app.forms.validation.peoplelimitreached.part2': 'For a group of',
  'app.forms.validation.peoplelimitreached.part3': 'or more, please get in touch with us.',
  'app.forms.step.date.title.foodAndDrinks': 'When would you like to eat?',
  'app.forms.step.date.title.facilities': 'When works for you?',
  'app.forms.timeslotselector.noslots': 'No times left on this day. Please choose another day.',
  'app.forms.facilitybooking.maxUnits': '{0}: no more than {1} {2} per reservation',
  'app.forms.step.allergy.title': 'Any allergies?',
  'app.forms.step.allergy.lactose': 'Lactose',
  'app.forms.step.allergy.gluten': 'Gluten',
  'app.forms.step.allergy.nuts': 'Nuts',
  'app.forms.step.allergy.other': 'something else',
  'app.forms.step.diet.title': 'Any dietary needs?',
  'app.forms.step.diet.none': 'None',
  'app.forms.step.diet.vegetarian': 'Vegetarian',
  'app.forms.step.diet.vegan': 'Vegan',
  'app.forms.step.diet.other': 'Other',
  'app.forms.step.allergyDietRemarks.title': 'More about allergies or diet',
  'app.forms.step.contact.title': 'How can we reach you?',
  'app.forms.step.remarks.title': 'Anything else we should know?',
  'app.forms.step.summary.title': 'Does everything look right?',
  'app.forms.step.payment.title': 'Complete your payment',
  'app.forms.step.confirmation.title': 'You’re all booked!',
  'app.forms.step.confirmation.text':
    'We look forward to seeing you. You’ll find the details in your messages.',

  // The last button
  'app.forms.action.makeareservation': 'Book',
  'app.forms.action.finishStartPayment': 'Book and pay',
  'app.forms.action.order': 'Order and pay',
  'app.forms.signup': 'Sign up',

  // When a table could not be booked
  'app.forms.tablebooking.error.full': 'That time has just been taken. Please choose another.',
  'app.forms.tablebooking.error.phone':
    'This phone number doesn’t look right. Please check it and try again.',
  'app.forms.tablebooking.error.date':
    'You can’t book that far ahead yet. Please choose an earlier day.',

  // The message that a reservation leaves behind
  'app.forms.tablebooking.notification.text': 'Your table is booked. See you then!',

  // The phone number follows
  'app.forms.tablebooking.notification.subnote':
    'To change or cancel, please contact the restaurant:',

  // Around the number and kind of places, then around day and time
  'app.forms.facilitybooking.result.description1': 'We’ve received your reservation for ',
  'app.forms.facilitybooking.result.description2': '. We look forward to seeing you on ',
  'app.forms.facilitybooking.result.description3': '.',
  'app.forms.facilitybooking.result.description4':
    'Not paid yet? Please stop by reception beforehand.',
  'app.forms.activitybooking.result.description':
    '{0} is booked for {1} {2}. We look forward to seeing you on {3} at {4}.{5}{6}{7}You’ll find your reservation for {8} in your messages.',
  'app.forms.activitybooking.result.place': ' Location: {0}.',

  // After a number; the plural is a label too
  'app.forms.result.person': 'person',
  'app.forms.result.person_plural': 'people',

  // The bill
  'app.forms.summary.total': 'Total',
  'app.forms.summary.delivery': 'Delivery',

  // Booking a table, a court, a place; the name of the place follows the first
  'app.forms.labels.makeareservationat': 'Book:',
  'app.forms.labels.amountof': 'How many ',
  'app.forms.labels.amountofadults': 'Adults',
  'app.forms.labels.amountofyoungkids': 'Children aged 0 to 3',
  'app.forms.labels.amountofkidschairs': 'High chairs',
  'app.forms.labels.amountofolderkids': 'Children aged 4 to 12',
  'app.forms.labels.allergy': 'Allergies',
  'app.forms.labels.diet': 'Dietary needs',
  'app.forms.labels.remarks': 'Comments',
  'app.forms.labels.covid':
    'None of us has cold or flu symptoms. This is required for the reservation.',
  'app.forms.labels.numberofhouseholds': 'Number of households',

  // Ordering
  'app.forms.labels.pickOptions': 'Choose your options',
  'app.forms.labels.pickupordelivery': 'Pick-up or delivery?',
  'app.forms.labels.when': 'When?',
  'app.forms.labels.yourorder': 'Your order',

  // Who you are and how we reach you
  'app.forms.labels.name': 'Name',
  'app.forms.labels.fullname': 'Full name',
  'app.forms.labels.email': 'Email address',
  'app.forms.labels.email.explanation': '(for your confirmation)',
  'app.forms.error.emailaddress': 'This email address doesn’t look right. Please check it.',
  'app.forms.labels.phone': 'Phone number',
  'app.forms.error.phone': 'This number doesn’t look right. Use digits only, no\u00a0spaces.',
  'app.forms.labels.gender': 'Gender',
  'app.forms.labels.gender.man': 'Man',
  'app.forms.labels.gender.woman': 'Woman',
  'app.forms.labels.gender.other': 'Prefer not to say',
  'app.forms.labels.birthDay': 'Date of birth',
  'app.forms.labels.fillIn': 'Fill in',
  'app.forms.labels.pick': 'Choose',

  // The address; the house number’s extension stands in a narrow field
  'app.forms.labels.address': 'Address',
  'app.forms.labels.country': 'Country',
  'app.forms.labels.zipcode': 'Postal code',
  'app.forms.labels.houseNumberExtension': 'Suffix',
  'app.forms.labels.street': 'Street',
  'app.forms.labels.city': 'City',

  // A booking without its place yet
  'app.forms.labels.campingNumberUnknown': 'Pitch not known yet',
  'app.forms.labels.houseNumberUnknown': 'House number not known yet',

  // Choosing a password
  'app.forms.labels.password': 'Password',
  'app.forms.labels.passwordConfirmation': 'Repeat your password',
  'app.forms.password.strength0': 'Too weak',
  'app.forms.password.strength1': 'Weak',
  'app.forms.password.strength2': 'Medium',
  'app.forms.password.strength3': 'Strong',
  'app.forms.password.tipsTitle': 'How to make a strong password',
  'app.forms.password.tips': 'Use 8 characters or more\nMix letters, numbers and symbols',

  // One sentence in three parts; the second is drawn as the link
  'app.forms.privacy.terms.part1': 'I agree to Tovema’s',
  'app.forms.privacy.terms.part2': 'terms',
  'app.forms.privacy.terms.part3': 'and privacy statement, and I am 18 or older.',
  'app.forms.privacy.terms.generalTerms': 'Terms',
  'app.forms.privacy.terms.privacystatement': 'Privacy statement',
  'app.forms.privacy.terms.url': `${web.tovema}/-/media/Files/Legal/shop-terms.pdf?la=en-GB`,
  'app.forms.privacy.statement.url': `${web.tovema}/-/media/Files/Legal/privacy-statement.pdf?la=en-GB`,
};

export default texts;
