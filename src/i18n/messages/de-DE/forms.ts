import { web } from '@/core/web';
import type source from '../nl-NL/forms';

const texts: Record<keyof typeof source, string> = {
  // The tabs of the steps: one short line, until the step has its value
  'app.forms.step.who.summaryTitle': 'Mit wem',
  'app.forms.step.amount.summaryTitle': 'Wie viele',
  'app.forms.step.date.summaryTitle': 'Welcher Tag',
  'app.forms.step.time.summaryTitle': 'Welche Zeit',
  'app.forms.step.selection.summaryTitle': 'Auswahl',
  'app.forms.step.details.summaryTitle': 'Angaben',
  'app.forms.step.payment.summaryTitle': 'Zahlung',

  // Shown in lower case, so the German text does without a noun
  'app.forms.step.date.other': 'später',

  // The steps
  'app.forms.step.who.title': 'Wie viele Personen kommen?',
  'app.forms.validation.peoplelimitreached.part1': 'Schön, dass Sie reservieren möchten!',
  'app.forms.validation.peoplelimitreached.part2': 'Kommen Sie mit',
  'app.forms.validation.peoplelimitreached.part3':
    'oder mehr Personen? Dann melden Sie sich bitte bei uns.',
  'app.forms.step.date.title.foodAndDrinks': 'Wann möchten Sie essen?',
  'app.forms.step.date.title.facilities': 'Wann passt es Ihnen?',
  'app.forms.timeslotselector.noslots':
    'An diesem Tag ist keine Zeit mehr frei. Bitte wählen Sie einen anderen Tag.',
  'app.forms.facilitybooking.maxUnits': '{0}: höchstens {1} {2} pro Reservierung',
  'app.forms.step.allergy.title': 'Gibt es Allergien?',
  'app.forms.step.allergy.lactose': 'Laktose',
  'app.forms.step.allergy.gluten': 'Gluten',
  'app.forms.step.allergy.nuts': 'Nüsse',
  'app.forms.step.allergy.other': 'etwas anderes',
  'app.forms.step.diet.title': 'Gibt es Ernährungswünsche?',
  'app.forms.step.diet.none': 'Keine',
  'app.forms.step.diet.vegetarian': 'Vegetarisch',
  'app.forms.step.diet.vegan': 'Vegan',
  'app.forms.step.diet.other': 'Andere',
  'app.forms.step.allergyDietRemarks.title': 'Mehr zu Allergien und Ernährung',
  'app.forms.step.contact.title': 'Wie erreichen wir Sie?',
  'app.forms.step.remarks.title': 'Möchten Sie uns noch etwas sagen?',
  'app.forms.step.summary.title': 'Stimmt alles?',
  'app.forms.step.payment.title': 'Zahlung abschließen',
  'app.forms.step.confirmation.title': 'Ihre Reservierung steht!',
  'app.forms.step.confirmation.text':
    'Wir freuen uns auf Sie. Alle Angaben finden Sie auch in Ihren Nachrichten.',

  // The last button
  'app.forms.action.makeareservation': 'Reservieren',
  'app.forms.action.finishStartPayment': 'Zahlungspflichtig reservieren',
  'app.forms.action.order': 'Zahlungspflichtig bestellen',
  'app.forms.signup': 'Teilnehmen',

  // When a table could not be booked
  'app.forms.tablebooking.error.full':
    'Diese Zeit ist gerade vergeben worden. Bitte wählen Sie eine andere.',
  'app.forms.tablebooking.error.phone':
    'Diese Telefonnummer stimmt nicht. Bitte prüfen Sie sie und versuchen Sie es erneut.',
  'app.forms.tablebooking.error.date':
    'So weit im Voraus können Sie noch nicht reservieren. Bitte wählen Sie einen früheren Tag.',

  // The message that a reservation leaves behind
  'app.forms.tablebooking.notification.text': 'Ihr Tisch ist reserviert. Bis bald!',

  // The phone number follows
  'app.forms.tablebooking.notification.subnote':
    'Ändern oder stornieren? Wenden Sie sich bitte an das Restaurant:',

  // Around the number and kind of places, then around day and time
  'app.forms.facilitybooking.result.description1': 'Wir haben Ihre Reservierung für ',
  'app.forms.facilitybooking.result.description2': ' erhalten. Wir freuen uns auf Sie am ',
  'app.forms.facilitybooking.result.description3': ' Uhr.',
  'app.forms.facilitybooking.result.description4':
    'Noch nicht bezahlt? Dann kommen Sie bitte rechtzeitig an die Rezeption.',
  'app.forms.activitybooking.result.description':
    '{0} ist für {1} {2} reserviert. Wir freuen uns auf Sie am {3} um {4} Uhr.{5}{6}{7}Ihre Reservierung für {8} finden Sie in Ihren Nachrichten.',
  'app.forms.activitybooking.result.place': ' Treffpunkt: {0}.',

  // After a number; the plural is a label too
  'app.forms.result.person': 'Person',
  'app.forms.result.person_plural': 'Personen',

  // The bill
  'app.forms.summary.total': 'Gesamt',
  'app.forms.summary.delivery': 'Lieferung',

  // Booking a table, a court, a place; the name of the place follows the first
  'app.forms.labels.makeareservationat': 'Reservieren:',
  'app.forms.labels.amountof': 'Wie viele ',
  'app.forms.labels.amountofadults': 'Erwachsene',
  'app.forms.labels.amountofyoungkids': 'Kinder von 0 bis 3 Jahren',
  'app.forms.labels.amountofkidschairs': 'Hochstühle',
  'app.forms.labels.amountofolderkids': 'Kinder von 4 bis 12 Jahren',
  'app.forms.labels.allergy': 'Allergien',
  'app.forms.labels.diet': 'Ernährungswünsche',
  'app.forms.labels.remarks': 'Anmerkungen',
  'app.forms.labels.covid':
    'Niemand von uns hat Erkältungs- oder Grippesymptome. Das ist Voraussetzung für die Reservierung.',
  'app.forms.labels.numberofhouseholds': 'Anzahl der Haushalte',

  // Ordering
  'app.forms.labels.pickOptions': 'Optionen auswählen',
  'app.forms.labels.pickupordelivery': 'Abholen oder liefern lassen?',
  'app.forms.labels.when': 'Wann?',
  'app.forms.labels.yourorder': 'Ihre Bestellung',

  // Who you are and how we reach you
  'app.forms.labels.name': 'Name',
  'app.forms.labels.fullname': 'Vor- und Nachname',
  'app.forms.labels.email': 'E-Mail-Adresse',
  'app.forms.labels.email.explanation': '(für Ihre Bestätigung)',
  'app.forms.error.emailaddress': 'Bitte prüfen Sie die E\u2011Mail-Adresse.',
  'app.forms.labels.phone': 'Telefonnummer',
  'app.forms.error.phone':
    'Diese Nummer stimmt nicht. Bitte nur Ziffern eingeben, ohne Leerzeichen.',
  'app.forms.labels.gender': 'Geschlecht',
  'app.forms.labels.gender.man': 'Männlich',
  'app.forms.labels.gender.woman': 'Weiblich',
  'app.forms.labels.gender.other': 'Keine Angabe',
  'app.forms.labels.birthDay': 'Geburtsdatum',
  'app.forms.labels.fillIn': 'Eintragen',
  'app.forms.labels.pick': 'Auswählen',

  // The address; the house number’s extension stands in a narrow field
  'app.forms.labels.address': 'Adresse',
  'app.forms.labels.country': 'Land',
  'app.forms.labels.zipcode': 'Postleitzahl',
  'app.forms.labels.houseNumberExtension': 'Zusatz',
  'app.forms.labels.street': 'Straße',
  'app.forms.labels.city': 'Ort',

  // A booking without its place yet
  'app.forms.labels.campingNumberUnknown': 'Stellplatz noch nicht bekannt',
  'app.forms.labels.houseNumberUnknown': 'Hausnummer noch nicht bekannt',

  // Choosing a password
  'app.forms.labels.password': 'Passwort',
  'app.forms.labels.passwordConfirmation': 'Passwort wiederholen',
  'app.forms.password.strength0': 'Zu schwach',
  'app.forms.password.strength1': 'Schwach',
  'app.forms.password.strength2': 'Mittel',
  'app.forms.password.strength3': 'Stark',
  'app.forms.password.tipsTitle': 'So wird Ihr Passwort stark',
  'app.forms.password.tips':
    'Mindestens 8 Zeichen verwenden\nBuchstaben, Ziffern und Symbole mischen',

  // One sentence in three parts; the second is drawn as the link
  'app.forms.privacy.terms.part1': 'Ich stimme den',
  'app.forms.privacy.terms.part2': 'AGB',
  'app.forms.privacy.terms.part3':
    'und der Datenschutzerklärung von Tovema zu und bin mindestens 18 Jahre alt.',
  'app.forms.privacy.terms.generalTerms': 'AGB',
  'app.forms.privacy.terms.privacystatement': 'Datenschutzerklärung',
  'app.forms.privacy.terms.url': `${web.tovema}/-/media/Files/Legal/shop-terms.pdf?la=de-DE`,
  'app.forms.privacy.statement.url': `${web.tovema}/-/media/Files/Legal/privacy-statement.pdf?la=de-DE`,
};

export default texts;
