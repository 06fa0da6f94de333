import { web } from '@/core/web';
import type { MessageId } from '..';

/** What the second brand says in its own words. */
const texts: Partial<Record<MessageId, string>> = {
  // The resort, its tab and its website
  'app.tabs.park': 'Resort',
  'app.start.intro.title': 'Welkom bij\nOrlimont Resort',
  'app.noInternet.query.text':
    'We konden de informatie van het resort niet laden. Maak verbinding met internet om alles te zien.',
  'app.general.homepage': `${web.orlimont}/nl/resort`,
  'app.website.mytovema': `${web.orlimont}/nl/my-orlimont`,
  'app.settings.privacyUrl': `${web.orlimont}/nl/privacy`,
  'app.forms.privacy.terms.url': `${web.orlimont}/-/media/Files/Legal/shop-terms.pdf?la=nl-NL`,
  'app.forms.privacy.statement.url': `${web.orlimont}/-/media/Files/Legal/privacy-statement.pdf?la=nl-NL`,

  // First start
  'app.onboarding.slide.discover.title': 'Ontdek alles *op\u00a0het\u00a0resort*',
  'app.onboarding.slide.discover.subTitle':
    'Activiteiten voor jong en oud, lekker eten op het resort en de leukste plekken in de omgeving.',
  'app.onboarding.slide.location.list.item2': 'Dan vind je makkelijk de weg op het resort',
  'app.onboarding.slide.end.subTitle': 'Orlimont wenst je een heerlijke vakantie.',
  'app.bookingsOnboarding.end.list.item1':
    'Ontdek het resort en reserveer alvast een tafel of activiteit',

  // Start and Resort tabs
  'app.actionpad.viewParks': 'Ontdek\nhet resort',
  'app.actionpad.parkMap': 'Plattegrond\nvan het resort',
  'app.actionpad.foodAndDrinks': 'Culinair',
  'app.actionpad.funAndEntertainment': 'Alle\nactiviteiten',
  'app.practical.routePark.title': 'Route naar het resort',
  'app.practical.routeAcco.subtitle': 'Vind je accommodatie op het resort',
  'app.practical.parkMap.title': 'Plattegrond van het resort',
  'app.practical.goodToKnow.subtitle': 'Informatie over het resort',
  'app.promo.map': 'Plattegrond van het resort',
  'app.park.foodAndDrinks': 'Culinair',
  'app.park.foodAndDrinks.subtitle': 'Uit eten op het resort',
  'app.park.foodAndDrinks.list.title': 'Uit eten op het resort',
  'app.park.facilities.subtitle': 'Dit is er allemaal op het resort',
  'app.park.funAndEntertainment': 'Alle activiteiten',
  'app.park.goodToKnow.list.title': 'Informatie over het resort',
  'app.park.interactiveMap.searchPlaceholder': 'Zoek op het resort',
  'app.park.languageNotAvailable.title': 'Resortinfo niet in het Nederlands',
  'app.poi.components.ticketlabel': 'Entreetickets',
  'app.activities.empty.title': 'Vandaag geen programma',
  'app.activities.empty.text': 'Ontdek het resort of trek eropuit in de omgeving.',

  // Digital key
  'app.key.instructionVideoURL': `${web.orlimont}/nl/key-video`,
  'app.key.activeKeyActions.instructions.keyInstructions.faq.internet.text':
    'Internet heb je maar één keer nodig, om je sleutel te activeren. Is hij in de app actief, dan gaat de deur ook zonder internet open.',
  'app.key.activeKeyActions.instructions.keyIssues.suggestions.noneWorked.ctaText':
    'Bel de receptie van het resort',

  // Messages, arrival and departure
  'app.notificationcenter.empty': 'Hier vind je berichten van Orlimont over je verblijf.',
  'app.messages.identification.text':
    'Welkom op het resort. Laat bij de receptie even je identiteitsbewijs zien, dat is wettelijk verplicht.\n[Waarom vragen we dit?](app.messages.identification.readMore.text)',
  'app.messages.identification.readMore.text':
    'Orlimont Resort is wettelijk verplicht een nachtregister bij te houden. Daarom vragen we je bij aankomst om je identiteitsbewijs. We noteren alleen wat voor document het is. Lees meer in de [privacyverklaring van Orlimont](app.settings.privacyUrl).',
  'app.reservation.digitalCleaning.items.cleanDishware': 'Vaatwasser ingeruimd en aangezet',
  'app.reservation.digitalCleaning.items.furnitureResetting':
    'Meubels staan weer zoals bij aankomst',
  'app.reservation.digitalCleaning.items.seperateDisposal': 'Afval gescheiden en in de containers',
  'app.reservation.digitalCleaning.items.finalInspection': 'Alles nagekeken, niets vergeten',
  'app.reservation.checkoutNow.confirmationText':
    'Je bent uitgecheckt. Goede reis, en graag tot ziens. {0}{1}',

  // Birthday: no mascot lives here
  'app.festivities.birthday.congratulations.text':
    'Het is bijna tijd voor taart. Hoeveel kaarsjes blaas je uit?',
};

export default texts;
