import { web } from '@/core/web';
import type source from '../nl-NL/shell';

const texts: Record<keyof typeof source, string> = {
  // Tabs
  'app.tabs.start': 'Start',
  'app.tabs.park': 'Park',
  'app.tabs.reservations': 'Bookinger',
  'app.tabs.profile': 'Profil',

  // Titles of screens and sections
  'app.headers.inTheRegion': 'I nærheden',
  'app.headers.guides': 'Tips til dit ophold',
  'app.headers.account': 'Min konto',
  'app.headers.digitalFun': 'Apps til leg og sjov',
  'app.headers.shop.overview': 'Vores produkter',
  'app.headers.shop.cart': 'Kurv',

  // Start tab without a booking
  'app.start.intro.title': 'Velkommen\n*ud i naturen*,\nnu er det ferie',

  // The app has no data to show
  'app.blocked.title': 'Ups,\nnoget gik galt',
  'app.blocked.description': 'Appen kan ikke hente noget lige nu. Prøv igen om et par minutter.',
  'app.blocked.keyAvailable': 'Du kan stadig bruge din digitale nøgle.',
  'app.blocked.contact': 'Har du brug for noget nu? Receptionen hjælper dig\u00a0gerne.',

  // This version is too old
  'app.deprecated.title': 'Hej,\ndet er tid til at opdatere\u00a0appen',
  'app.deprecated.description':
    'Du kan ikke komme videre med denne version. Hent den nyeste, så virker det hele igen.',
  'app.deprecated.ios': 'Åbn App Store',
  'app.deprecated.android': 'Åbn Google Play',

  // No internet: while loading, and for something the guest does
  'app.noInternet.query.title': 'Dårlig forbindelse',
  'app.noInternet.query.text':
    'Vi kunne ikke hente det hele. Tjek din internetforbindelse for at se alt.',
  'app.noInternet.mutation.title': 'Du er offline',
  'app.noInternet.mutation.text': 'Det kræver internet. Tjek din forbindelse, og prøv\u00a0igen.',

  // Details of a place
  'app.components.detail.moreinfo.title': 'Mere information',
  'app.components.detail.moreinfo.website': 'Hjemmeside',
  'app.components.detail.moreinfo.address': 'Rute',

  // Marks vegetarian dishes on a menu
  'app.menu.vega': 'Vegetarisk',

  // Before a time, or instead of it
  'app.times.before': 'før',
  'app.times.from': 'fra',
  'app.times.at': 'kl.',
  'app.times.to': 'til',
  'app.times.request': 'efter aftale',
  'app.times.closed': 'lukket',
  'app.times.open': 'åbent hele dagen',
  'app.times.nextDay': 'næste dag',

  // Web addresses
  'app.urls.donatePKA': `${web.tovema}/da/donate/pka`,
  'app.urls.donatePKB': `${web.tovema}/da/donate/pkb`,
  'app.urls.donatePKC': `${web.tovema}/da/donate/pkc`,
  'app.urls.wishingTreeTerms': `${web.tovema}/da/wishing-tree-terms`,
  'app.website.mytovema': `${web.tovema}/da/my-tovema`,

  // Buttons of every popup and sheet
  'app.general.cancel': 'Annuller',
  'app.general.understood': 'Forstået',
};

export default texts;
