import { web } from '@/core/web';

const texts = {
  // Tabs
  'app.tabs.start': 'Start',
  'app.tabs.park': 'Park',
  'app.tabs.reservations': 'Boekingen',
  'app.tabs.profile': 'Profiel',

  // Titles of screens and sections
  'app.headers.inTheRegion': 'In de omgeving',
  'app.headers.guides': 'Tips voor je verblijf',
  'app.headers.account': 'Mijn account',
  'app.headers.digitalFun': 'Apps om mee te spelen',
  'app.headers.shop.overview': 'Onze producten',
  'app.headers.shop.cart': 'Winkelmandje',

  // Start tab without a booking
  'app.start.intro.title': 'Welkom\n*in de natuur*,\ntijd voor vakantie',

  // The app has no data to show
  'app.blocked.title': 'Oeps,\ner gaat iets mis',
  'app.blocked.description':
    'De app kan nu niets laden. Probeer het over een paar minuten nog eens.',
  'app.blocked.keyAvailable': 'Je digitale sleutel kun je gewoon gebruiken.',
  'app.blocked.contact': 'Heb je nu iets nodig? De receptie helpt je graag.',

  // This version is too old
  'app.deprecated.title': 'Hallo,\nwerk de app even bij',
  'app.deprecated.description':
    'Met deze versie kun je niet verder. Installeer de nieuwste, dan werkt alles weer.',
  'app.deprecated.ios': 'App Store openen',
  'app.deprecated.android': 'Google Play openen',

  // No internet: while loading, and for something the guest does
  'app.noInternet.query.title': 'Geen goede verbinding',
  'app.noInternet.query.text':
    'We konden niet alles laden. Maak verbinding met internet om alles te zien.',
  'app.noInternet.mutation.title': 'Je bent offline',
  'app.noInternet.mutation.text':
    'Hiervoor heb je internet nodig. Maak verbinding en probeer het nog eens.',

  // Details of a place
  'app.components.detail.moreinfo.title': 'Meer informatie',
  'app.components.detail.moreinfo.website': 'Website',
  'app.components.detail.moreinfo.address': 'Route',

  // Marks vegetarian dishes on a menu
  'app.menu.vega': 'Vegetarisch',

  // Before a time, or instead of it
  'app.times.before': 'vóór',
  'app.times.from': 'vanaf',
  'app.times.at': 'om',
  'app.times.to': 'tot',
  'app.times.request': 'op aanvraag',
  'app.times.closed': 'gesloten',
  'app.times.open': 'de hele dag open',
  'app.times.nextDay': 'de volgende dag',

  // Web addresses
  'app.urls.donatePKA': `${web.tovema}/nl/donate/pka`,
  'app.urls.donatePKB': `${web.tovema}/nl/donate/pkb`,
  'app.urls.donatePKC': `${web.tovema}/nl/donate/pkc`,
  'app.urls.wishingTreeTerms': `${web.tovema}/nl/wishing-tree-terms`,
  'app.website.mytovema': `${web.tovema}/nl/my-tovema`,

  // Buttons of every popup and sheet
  'app.general.cancel': 'Annuleren',
  'app.general.understood': 'Begrepen',
};

export default texts;
