import { web } from '@/core/web';
import type source from '../nl-NL/shell';

const texts: Record<keyof typeof source, string> = {
  // Tabs
  'app.tabs.start': 'Accueil',
  'app.tabs.park': 'Parc',
  'app.tabs.reservations': 'Séjours',
  'app.tabs.profile': 'Profil',

  // Titles of screens and sections
  'app.headers.inTheRegion': 'Aux alentours',
  'app.headers.guides': 'Conseils pour votre séjour',
  'app.headers.account': 'Mon compte',
  'app.headers.digitalFun': 'Applications pour s’amuser',
  'app.headers.shop.overview': 'Nos produits',
  'app.headers.shop.cart': 'Panier',

  // Start tab without a booking
  'app.start.intro.title': 'Bienvenue\n*en pleine nature*,\nplace aux vacances',

  // The app has no data to show
  'app.blocked.title': 'Oups,\nquelque chose ne va pas',
  'app.blocked.description': 'Rien ne se charge pour le moment. Réessayez dans quelques minutes.',
  'app.blocked.keyAvailable': 'Vous pouvez toujours utiliser votre clé numérique.',
  'app.blocked.contact': 'Besoin d’aide tout de suite\u00a0? La réception est là pour\u00a0vous.',

  // This version is too old
  'app.deprecated.title': 'Bonjour,\nmettez l’application à jour',
  'app.deprecated.description':
    'Cette version ne fonctionne plus. Installez la plus récente pour continuer.',
  'app.deprecated.ios': 'Ouvrir l’App Store',
  'app.deprecated.android': 'Ouvrir Google Play',

  // No internet: while loading, and for something the guest does
  'app.noInternet.query.title': 'Mauvaise connexion',
  'app.noInternet.query.text':
    'Nous n’avons pas pu tout charger. Vérifiez votre connexion internet pour tout voir.',
  'app.noInternet.mutation.title': 'Vous êtes hors ligne',
  'app.noInternet.mutation.text':
    'Vous avez besoin d’internet pour continuer. Vérifiez votre connexion et réessayez.',

  // Details of a place
  'app.components.detail.moreinfo.title': 'En savoir plus',
  'app.components.detail.moreinfo.website': 'Site web',
  'app.components.detail.moreinfo.address': 'Itinéraire',

  // Marks vegetarian dishes on a menu
  'app.menu.vega': 'Végétarien',

  // Before a time, or instead of it
  'app.times.before': 'avant',
  'app.times.from': 'dès',
  'app.times.at': 'à',
  'app.times.to': 'jusqu’à',
  'app.times.request': 'sur demande',
  'app.times.closed': 'fermé',
  'app.times.open': 'ouvert toute la journée',
  'app.times.nextDay': 'le lendemain',

  // Web addresses
  'app.urls.donatePKA': `${web.tovema}/fr/donate/pka`,
  'app.urls.donatePKB': `${web.tovema}/fr/donate/pkb`,
  'app.urls.donatePKC': `${web.tovema}/fr/donate/pkc`,
  'app.urls.wishingTreeTerms': `${web.tovema}/fr/wishing-tree-terms`,
  'app.website.mytovema': `${web.tovema}/fr/my-tovema`,

  // Buttons of every popup and sheet
  'app.general.cancel': 'Annuler',
  'app.general.understood': 'Compris',
};

export default texts;
