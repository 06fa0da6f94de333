import { web } from '@/core/web';
import type source from '../nl-NL/shell';

const texts: Record<keyof typeof source, string> = {
  // Tabs
  'app.tabs.start': 'Home',
  'app.tabs.park': 'Park',
  'app.tabs.reservations': 'Bookings',
  'app.tabs.profile': 'Profile',

  // Titles of screens and sections
  'app.headers.inTheRegion': 'In the area',
  'app.headers.guides': 'Tips for your stay',
  'app.headers.account': 'My account',
  'app.headers.digitalFun': 'Apps for fun and games',
  'app.headers.shop.overview': 'Our products',
  'app.headers.shop.cart': 'Basket',

  // Start tab without a booking
  'app.start.intro.title': 'Hello trees,\n*hello birds*,\nhello holiday',

  // The app has no data to show
  'app.blocked.title': 'Oops,\nsomething went wrong',
  'app.blocked.description':
    'The app can’t load anything right now. Please try again in a few minutes.',
  'app.blocked.keyAvailable': 'You can still use your digital key.',
  'app.blocked.contact': 'Need a hand right now? Reception is happy to help.',

  // This version is too old
  'app.deprecated.title': 'Hello,\nit’s time to update the\u00a0app',
  'app.deprecated.description':
    'This version no longer works. Install the latest one and you’re good to go.',
  'app.deprecated.ios': 'Open the App Store',
  'app.deprecated.android': 'Open Google Play',

  // No internet: while loading, and for something the guest does
  'app.noInternet.query.title': 'Poor connection',
  'app.noInternet.query.text':
    'We couldn’t load everything. Connect to the internet to see it all.',
  'app.noInternet.mutation.title': 'You’re offline',
  'app.noInternet.mutation.text': 'You need the internet for this. Connect and try\u00a0again.',

  // Details of a place
  'app.components.detail.moreinfo.title': 'More information',
  'app.components.detail.moreinfo.website': 'Website',
  'app.components.detail.moreinfo.address': 'Directions',

  // Marks vegetarian dishes on a menu
  'app.menu.vega': 'Vegetarian',

  // Before a time, or instead of it
  'app.times.before': 'before',
  'app.times.from': 'from',
  'app.times.at': 'at',
  'app.times.to': 'until',
  'app.times.request': 'on request',
  'app.times.closed': 'closed',
  'app.times.open': 'open all day',
  'app.times.nextDay': 'the next day',

  // Web addresses
  'app.urls.donatePKA': `${web.tovema}/en/donate/pka`,
  'app.urls.donatePKB': `${web.tovema}/en/donate/pkb`,
  'app.urls.donatePKC': `${web.tovema}/en/donate/pkc`,
  'app.urls.wishingTreeTerms': `${web.tovema}/en/wishing-tree-terms`,
  'app.website.mytovema': `${web.tovema}/en/my-tovema`,

  // Buttons of every popup and sheet
  'app.general.cancel': 'Cancel',
  'app.general.understood': 'Got it',
};

export default texts;
