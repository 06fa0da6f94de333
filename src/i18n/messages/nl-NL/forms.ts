import { web } from '@/core/web';

const texts = {
  // The tabs of the steps: one short line, until the step has its value
  'app.forms.step.who.summaryTitle': 'Met wie',
  'app.forms.step.amount.summaryTitle': 'Hoeveel',
  'app.forms.step.date.summaryTitle': 'Welke dag',
  'app.forms.step.time.summaryTitle': 'Hoe laat',
  'app.forms.step.selection.summaryTitle': 'Keuze',
  'app.forms.step.details.summaryTitle': 'Gegevens',
  'app.forms.step.payment.summaryTitle': 'Betaling',

  // Shown in lower case, so the German text does without a noun
  'app.forms.step.date.other': 'andere dag',

  // The steps
  'app.forms.step.who.title': 'Met hoeveel personen kom je?',
  'app.forms.validation.peoplelimitreached.part1': 'Leuk dat je wilt reserveren!',
  'app.forms.validation.peoplelimitreached.part2': 'Kom je met',
  'app.forms.validation.peoplelimitreached.part3':
    'personen of meer? Neem dan even contact met ons op.',
  'app.forms.step.date.title.foodAndDrinks': 'Wanneer kom je eten?',
  'app.forms.step.date.title.facilities': 'Wanneer komt het je uit?',
  'app.forms.timeslotselector.noslots': 'Op deze dag is geen tijd meer vrij. Kies een andere dag.',
  'app.forms.facilitybooking.maxUnits': '{0}: maximaal {1} {2} per reservering',
  'app.forms.step.allergy.title': 'Zijn er allergieën?',
  'app.forms.step.allergy.lactose': 'Lactose',
  'app.forms.step.allergy.gluten': 'Gluten',
  'app.forms.step.allergy.nuts': 'Noten',
  'app.forms.step.allergy.other': 'iets anders',
  'app.forms.step.diet.title': 'Zijn er dieetwensen?',
  'app.forms.step.diet.none': 'Geen',
  'app.forms.step.diet.vegetarian': 'Vegetarisch',
  'app.forms.step.diet.vegan': 'Vegan',
  'app.forms.step.diet.other': 'Anders',
  'app.forms.step.allergyDietRemarks.title': 'Meer over allergie of dieet',
  'app.forms.step.contact.title': 'Hoe bereiken we je?',
  'app.forms.step.remarks.title': 'Wil je nog iets kwijt?',
  'app.forms.step.summary.title': 'Klopt alles?',
  'app.forms.step.payment.title': 'Rond de betaling af',
  'app.forms.step.confirmation.title': 'Je reservering staat!',
  'app.forms.step.confirmation.text':
    'We kijken naar je uit. Je vindt alles terug bij je berichten.',

  // The last button
  'app.forms.action.makeareservation': 'Reserveren',
  'app.forms.action.finishStartPayment': 'Reserveren en betalen',
  'app.forms.action.order': 'Bestellen en betalen',
  'app.forms.signup': 'Aanmelden',

  // When a table could not be booked
  'app.forms.tablebooking.error.full':
    'Deze tijd is net door iemand anders gereserveerd. Kies een andere tijd.',
  'app.forms.tablebooking.error.phone':
    'Dit telefoonnummer klopt niet. Kijk het even na en probeer het opnieuw.',
  'app.forms.tablebooking.error.date':
    'Zo ver vooruit kun je nog niet reserveren. Kies een eerdere dag.',

  // The message that a reservation leaves behind
  'app.forms.tablebooking.notification.text': 'Je tafel is gereserveerd. Tot dan!',

  // The phone number follows
  'app.forms.tablebooking.notification.subnote':
    'Wijzigen of annuleren? Neem contact op met het restaurant:',

  // Around the number and kind of places, then around day and time
  'app.forms.facilitybooking.result.description1': 'We hebben je reservering voor ',
  'app.forms.facilitybooking.result.description2': ' ontvangen. We zien je graag op ',
  'app.forms.facilitybooking.result.description3': ' uur.',
  'app.forms.facilitybooking.result.description4':
    'Nog niet betaald? Kom dan op tijd even langs bij de receptie.',
  'app.forms.activitybooking.result.description':
    '{0} is gereserveerd voor {1} {2}. We zien je graag op {3} om {4} uur.{5}{6}{7}Je reservering voor {8} vind je terug bij je berichten.',
  'app.forms.activitybooking.result.place': ' Locatie: {0}.',

  // After a number; the plural is a label too
  'app.forms.result.person': 'persoon',
  'app.forms.result.person_plural': 'personen',

  // The bill
  'app.forms.summary.total': 'Totaal',
  'app.forms.summary.delivery': 'Bezorgen',

  // Booking a table, a court, a place; the name of the place follows the first
  'app.forms.labels.makeareservationat': 'Reserveren:',
  'app.forms.labels.amountof': 'Hoeveel ',
  'app.forms.labels.amountofadults': 'Volwassenen',
  'app.forms.labels.amountofyoungkids': 'Kinderen van 0 t/m 3 jaar',
  'app.forms.labels.amountofkidschairs': 'Kinderstoelen',
  'app.forms.labels.amountofolderkids': 'Kinderen van 4 t/m 12 jaar',
  'app.forms.labels.allergy': 'Allergieën',
  'app.forms.labels.diet': 'Dieetwensen',
  'app.forms.labels.remarks': 'Opmerkingen',
  'app.forms.labels.covid':
    'Niemand van ons heeft klachten van verkoudheid of griep. Dat is nodig om te kunnen reserveren.',
  'app.forms.labels.numberofhouseholds': 'Aantal huishoudens',

  // Ordering
  'app.forms.labels.pickOptions': 'Kies je opties',
  'app.forms.labels.pickupordelivery': 'Afhalen of bezorgen?',
  'app.forms.labels.when': 'Wanneer?',
  'app.forms.labels.yourorder': 'Jouw bestelling',

  // Who you are and how we reach you
  'app.forms.labels.name': 'Naam',
  'app.forms.labels.fullname': 'Voor- en achternaam',
  'app.forms.labels.email': 'E-mailadres',
  'app.forms.labels.email.explanation': '(voor je bevestiging)',
  'app.forms.error.emailaddress': 'Dit e\u2011mailadres klopt niet. Kijk het even na.',
  'app.forms.labels.phone': 'Telefoonnummer',
  'app.forms.error.phone': 'Dit nummer klopt niet. Gebruik alleen cijfers, zonder spaties.',
  'app.forms.labels.gender': 'Geslacht',
  'app.forms.labels.gender.man': 'Man',
  'app.forms.labels.gender.woman': 'Vrouw',
  'app.forms.labels.gender.other': 'Zeg ik liever niet',
  'app.forms.labels.birthDay': 'Geboortedatum',
  'app.forms.labels.fillIn': 'Invullen',
  'app.forms.labels.pick': 'Kiezen',

  // The address; the house number’s extension stands in a narrow field
  'app.forms.labels.address': 'Adres',
  'app.forms.labels.country': 'Land',
  'app.forms.labels.zipcode': 'Postcode',
  'app.forms.labels.houseNumberExtension': 'Toev.',
  'app.forms.labels.street': 'Straat',
  'app.forms.labels.city': 'Plaats',

  // A booking without its place yet
  'app.forms.labels.campingNumberUnknown': 'Kampeerplaats nog niet bekend',
  'app.forms.labels.houseNumberUnknown': 'Huisnummer nog niet bekend',

  // Choosing a password
  'app.forms.labels.password': 'Wachtwoord',
  'app.forms.labels.passwordConfirmation': 'Herhaal je wachtwoord',
  'app.forms.password.strength0': 'Te zwak',
  'app.forms.password.strength1': 'Zwak',
  'app.forms.password.strength2': 'Redelijk',
  'app.forms.password.strength3': 'Sterk',
  'app.forms.password.tipsTitle': 'Zo maak je een sterk wachtwoord',
  'app.forms.password.tips': 'Gebruik 8 tekens of meer\nCombineer letters, cijfers en symbolen',

  // One sentence in three parts; the second is drawn as the link
  'app.forms.privacy.terms.part1': 'Ik ga akkoord met de',
  'app.forms.privacy.terms.part2': 'algemene voorwaarden',
  'app.forms.privacy.terms.part3': 'en de privacyverklaring van Tovema en ben 18 jaar of ouder.',
  'app.forms.privacy.terms.generalTerms': 'Algemene voorwaarden',
  'app.forms.privacy.terms.privacystatement': 'Privacyverklaring',
  'app.forms.privacy.terms.url': `${web.tovema}/-/media/Files/Legal/shop-terms.pdf?la=nl-NL`,
  'app.forms.privacy.statement.url': `${web.tovema}/-/media/Files/Legal/privacy-statement.pdf?la=nl-NL`,
};

export default texts;
