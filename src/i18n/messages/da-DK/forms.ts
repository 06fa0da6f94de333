import { web } from '@/core/web';
import type source from '../nl-NL/forms';

const texts: Record<keyof typeof source, string> = {
  // The tabs of the steps: one short line, until the step has its value
  'app.forms.step.who.summaryTitle': 'Med hvem',
  'app.forms.step.amount.summaryTitle': 'Hvor mange',
  'app.forms.step.date.summaryTitle': 'Hvilken dag',
  'app.forms.step.time.summaryTitle': 'Hvornår',
  'app.forms.step.selection.summaryTitle': 'Valg',
  'app.forms.step.details.summaryTitle': 'Oplysninger',
  'app.forms.step.payment.summaryTitle': 'Betaling',

  // Shown in lower case, so the German text does without a noun
  'app.forms.step.date.other': 'anden dag',

  // The steps
  'app.forms.step.who.title': 'Hvor mange er I?',
  'app.forms.validation.peoplelimitreached.part1': 'Dejligt, at du vil reservere!',
  'app.forms.validation.peoplelimitreached.part2': 'Er I',
  'app.forms.validation.peoplelimitreached.part3': 'personer eller flere? Så kontakt os.',
  'app.forms.step.date.title.foodAndDrinks': 'Hvornår vil I spise?',
  'app.forms.step.date.title.facilities': 'Hvornår passer det dig?',
  'app.forms.timeslotselector.noslots': 'Der er ingen ledige tider den dag. Vælg en anden dag.',
  'app.forms.facilitybooking.maxUnits': '{0}: højst {1} {2} pr. reservation',
  'app.forms.step.allergy.title': 'Har nogen af jer allergi?',
  'app.forms.step.allergy.lactose': 'Laktose',
  'app.forms.step.allergy.gluten': 'Gluten',
  'app.forms.step.allergy.nuts': 'Nødder',
  'app.forms.step.allergy.other': 'andet',
  'app.forms.step.diet.title': 'Har I særlige kostønsker?',
  'app.forms.step.diet.none': 'Ingen',
  'app.forms.step.diet.vegetarian': 'Vegetarisk',
  'app.forms.step.diet.vegan': 'Vegansk',
  'app.forms.step.diet.other': 'Andet',
  'app.forms.step.allergyDietRemarks.title': 'Mere om allergi og kost',
  'app.forms.step.contact.title': 'Hvordan får vi fat i dig?',
  'app.forms.step.remarks.title': 'Er der andet, vi skal vide?',
  'app.forms.step.summary.title': 'Stemmer det hele?',
  'app.forms.step.payment.title': 'Gennemfør betalingen',
  'app.forms.step.confirmation.title': 'Din reservation er på plads!',
  'app.forms.step.confirmation.text':
    'Vi glæder os til at se dig. Du finder det hele under dine beskeder.',

  // The last button
  'app.forms.action.makeareservation': 'Reservér',
  'app.forms.action.finishStartPayment': 'Reservér og betal',
  'app.forms.action.order': 'Bestil og betal',
  'app.forms.signup': 'Tilmeld dig',

  // When a table could not be booked
  'app.forms.tablebooking.error.full': 'Tidspunktet er lige blevet optaget. Vælg et andet.',
  'app.forms.tablebooking.error.phone': 'Telefonnummeret er ikke rigtigt. Tjek det, og prøv igen.',
  'app.forms.tablebooking.error.date':
    'Du kan ikke reservere så langt frem endnu. Vælg en tidligere dag.',

  // The message that a reservation leaves behind
  'app.forms.tablebooking.notification.text': 'Dit bord er reserveret. Vi ses!',

  // The phone number follows
  'app.forms.tablebooking.notification.subnote':
    'Vil du ændre eller afbestille? Kontakt restauranten:',

  // Around the number and kind of places, then around day and time
  'app.forms.facilitybooking.result.description1': 'Vi har modtaget din reservation af ',
  'app.forms.facilitybooking.result.description2': '. Vi glæder os til at se dig den ',
  'app.forms.facilitybooking.result.description3': '.',
  'app.forms.facilitybooking.result.description4':
    'Ikke betalt endnu? Så kig forbi receptionen i god tid.',
  'app.forms.activitybooking.result.description':
    '{0} er reserveret til {1} {2}. Vi glæder os til at se dig den {3} kl. {4}.{5}{6}{7}Du finder din reservation til {8} under dine beskeder.',
  'app.forms.activitybooking.result.place': ' Sted: {0}.',

  // After a number; the plural is a label too
  'app.forms.result.person': 'person',
  'app.forms.result.person_plural': 'personer',

  // The bill
  'app.forms.summary.total': 'I alt',
  'app.forms.summary.delivery': 'Levering',

  // Booking a table, a court, a place; the name of the place follows the first
  'app.forms.labels.makeareservationat': 'Reservér:',
  'app.forms.labels.amountof': 'Hvor mange ',
  'app.forms.labels.amountofadults': 'Voksne',
  'app.forms.labels.amountofyoungkids': 'Børn på 0–3 år',
  'app.forms.labels.amountofkidschairs': 'Højstole',
  'app.forms.labels.amountofolderkids': 'Børn på 4–12 år',
  'app.forms.labels.allergy': 'Allergier',
  'app.forms.labels.diet': 'Kostønsker',
  'app.forms.labels.remarks': 'Bemærkninger',
  'app.forms.labels.covid':
    'Ingen af os har symptomer på forkølelse eller influenza. Det er en betingelse for at reservere.',
  'app.forms.labels.numberofhouseholds': 'Antal husstande',

  // Ordering
  'app.forms.labels.pickOptions': 'Vælg muligheder',
  'app.forms.labels.pickupordelivery': 'Afhentning eller levering?',
  'app.forms.labels.when': 'Hvornår?',
  'app.forms.labels.yourorder': 'Din bestilling',

  // Who you are and how we reach you
  'app.forms.labels.name': 'Navn',
  'app.forms.labels.fullname': 'For- og efternavn',
  'app.forms.labels.email': 'E-mailadresse',
  'app.forms.labels.email.explanation': '(til din bekræftelse)',
  'app.forms.error.emailaddress': 'E-mailadressen er ikke rigtig. Tjek den igen.',
  'app.forms.labels.phone': 'Telefonnummer',
  'app.forms.error.phone': 'Nummeret er ikke rigtigt. Brug kun tal, uden mellemrum.',
  'app.forms.labels.gender': 'Køn',
  'app.forms.labels.gender.man': 'Mand',
  'app.forms.labels.gender.woman': 'Kvinde',
  'app.forms.labels.gender.other': 'Vil ikke oplyse',
  'app.forms.labels.birthDay': 'Fødselsdato',
  'app.forms.labels.fillIn': 'Udfyld',
  'app.forms.labels.pick': 'Vælg',

  // The address; the house number’s extension stands in a narrow field
  'app.forms.labels.address': 'Adresse',
  'app.forms.labels.country': 'Land',
  'app.forms.labels.zipcode': 'Postnummer',
  'app.forms.labels.houseNumberExtension': 'Bogstav',
  'app.forms.labels.street': 'Vejnavn',
  'app.forms.labels.city': 'By',

  // A booking without its place yet
  'app.forms.labels.campingNumberUnknown': 'Pladsnummer følger',
  'app.forms.labels.houseNumberUnknown': 'Husnummer følger',

  // Choosing a password
  'app.forms.labels.password': 'Adgangskode',
  'app.forms.labels.passwordConfirmation': 'Gentag adgangskoden',
  'app.forms.password.strength0': 'For svag',
  'app.forms.password.strength1': 'Svag',
  'app.forms.password.strength2': 'Middel',
  'app.forms.password.strength3': 'Stærk',
  'app.forms.password.tipsTitle': 'Sådan får du en stærk adgangskode',
  'app.forms.password.tips': 'Brug 8 tegn eller flere\nBland bogstaver, tal og symboler',

  // One sentence in three parts; the second is drawn as the link
  'app.forms.privacy.terms.part1': 'Jeg accepterer Tovemas',
  'app.forms.privacy.terms.part2': 'vilkår',
  'app.forms.privacy.terms.part3': 'og privatlivspolitik og er fyldt 18 år.',
  'app.forms.privacy.terms.generalTerms': 'Vilkår',
  'app.forms.privacy.terms.privacystatement': 'Privatlivspolitik',
  'app.forms.privacy.terms.url': `${web.tovema}/-/media/Files/Legal/shop-terms.pdf?la=da-DK`,
  'app.forms.privacy.statement.url': `${web.tovema}/-/media/Files/Legal/privacy-statement.pdf?la=da-DK`,
};

export default texts;
