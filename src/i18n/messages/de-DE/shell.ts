import { web } from '@/core/web';
import type source from '../nl-NL/shell';

const texts: Record<keyof typeof source, string> = {
  // Tabs
  'app.tabs.start': 'Start',
  'app.tabs.park': 'Park',
  'app.tabs.reservations': 'Buchungen',
  'app.tabs.profile': 'Profil',

  // Titles of screens and sections
  'app.headers.inTheRegion': 'In der Umgebung',
  'app.headers.guides': 'Tipps für Ihren Aufenthalt',
  'app.headers.account': 'Mein Konto',
  'app.headers.digitalFun': 'Apps für Spiel und Spaß',
  'app.headers.shop.overview': 'Unsere Produkte',
  'app.headers.shop.cart': 'Warenkorb',

  // Start tab without a booking
  'app.start.intro.title': 'Willkommen!\nZeit für Urlaub\n*mitten in der Natur*',

  // The app has no data to show
  'app.blocked.title': 'Hoppla,\nda stimmt etwas nicht',
  'app.blocked.description':
    'Gerade lässt sich nichts laden. Versuchen Sie es in ein paar Minuten noch einmal.',
  'app.blocked.keyAvailable': 'Ihren digitalen Schlüssel können Sie weiterhin benutzen.',
  'app.blocked.contact': 'Brauchen Sie jetzt etwas? Die Rezeption hilft gern.',

  // This version is too old
  'app.deprecated.title': 'Hallo,\nbitte aktualisieren Sie die\u00a0App',
  'app.deprecated.description':
    'Mit dieser Version geht es nicht weiter. Installieren Sie die neueste, dann funktioniert alles wieder.',
  'app.deprecated.ios': 'App Store öffnen',
  'app.deprecated.android': 'Google Play öffnen',

  // No internet: while loading, and for something the guest does
  'app.noInternet.query.title': 'Keine gute Verbindung',
  'app.noInternet.query.text':
    'Manches konnten wir nicht laden. Verbinden Sie sich mit dem Internet, um alles zu sehen.',
  'app.noInternet.mutation.title': 'Sie sind offline',
  'app.noInternet.mutation.text':
    'Dafür brauchen Sie Internet. Stellen Sie eine Verbindung her und versuchen Sie es noch einmal.',

  // Details of a place
  'app.components.detail.moreinfo.title': 'Mehr Informationen',
  'app.components.detail.moreinfo.website': 'Website',
  'app.components.detail.moreinfo.address': 'Route',

  // Marks vegetarian dishes on a menu
  'app.menu.vega': 'Vegetarisch',

  // Before a time, or instead of it
  'app.times.before': 'vor',
  'app.times.from': 'ab',
  'app.times.at': 'um',
  'app.times.to': 'bis',
  'app.times.request': 'bitte anfragen',
  'app.times.closed': 'geschlossen',
  'app.times.open': 'ganztägig geöffnet',
  'app.times.nextDay': 'am nächsten Tag',

  // Web addresses
  'app.urls.donatePKA': `${web.tovema}/de/donate/pka`,
  'app.urls.donatePKB': `${web.tovema}/de/donate/pkb`,
  'app.urls.donatePKC': `${web.tovema}/de/donate/pkc`,
  'app.urls.wishingTreeTerms': `${web.tovema}/de/wishing-tree-terms`,
  'app.website.mytovema': `${web.tovema}/de/my-tovema`,

  // Buttons of every popup and sheet
  'app.general.cancel': 'Abbrechen',
  'app.general.understood': 'Verstanden',
};

export default texts;
