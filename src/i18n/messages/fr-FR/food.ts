import type source from '../nl-NL/food';

const texts: Record<keyof typeof source, string> = {
  // Restaurants and their menus
  'app.foodanddrinks.bookatable': 'Réserver une table',
  'app.foodmenu.overview.title.singular': 'Découvrez notre carte',
  'app.foodmenu.overview.title.plural': 'Découvrez nos cartes',
  'app.foodmenu.overview.maincategory.arrangmenten_keuzemenu': 'Formules',
  'app.foodmenu.overview.maincategory.arrangementen_keuzemenu': 'Formules',
  'app.foodmenu.overview.maincategory.diner': 'Dîner',
  'app.foodmenu.overview.maincategory.dranken': 'Boissons',
  'app.foodmenu.overview.maincategory.dranken_de': 'Boissons',
  'app.foodmenu.overview.maincategory.dranken_de_pkf': 'Boissons',
  'app.foodmenu.overview.maincategory.ijs': 'Glaces',
  'app.foodmenu.overview.maincategory.kids': 'Menu enfant',
  'app.foodmenu.overview.maincategory.lunch': 'Déjeuner',
  'app.foodmenu.overview.maincategory.ontbijt': 'Petit déjeuner',
  'app.foodmenu.overview.maincategory.pizza': 'Pâtes et pizzas',
  'app.foodmenu.overview.maincategory.pizza_de': 'Pâtes et pizzas',
  'app.foodmenu.overview.maincategory.streek_menu': 'Menu du terroir',
  'app.foodmenu.overview.maincategory.wijnkaart': 'Carte des vins',
  'app.foodmenu.overview.maincategory.wijnkaart_de': 'Carte des vins',
  'app.foodmenu.overview.maincategory.braai': 'Braai, le menu grillades',

  // Units of a price
  'app.foodmenu.unit.2cl': '2 cl',
  'app.foodmenu.unit.5cl': '5 cl',
  'app.foodmenu.unit.8cl': '8 cl',
  'app.foodmenu.unit.10cl': '10 cl',
  'app.foodmenu.unit.20cl': '20 cl',
  'app.foodmenu.unit.30cl': '30 cl',
  'app.foodmenu.unit.33cl': '33 cl',
  'app.foodmenu.unit.40cl': '40 cl',
  'app.foodmenu.unit.50cl': '50 cl',
  'app.foodmenu.unit.75cl': '75 cl',
  'app.foodmenu.unit.8st': '8 pcs',
  'app.foodmenu.unit.20st': '20 pcs',
  'app.foodmenu.unit.Bottle': 'Bouteille',
  'app.foodmenu.unit.Glass': 'Verre',
  'app.foodmenu.unit.Large': 'Grand',
  'app.foodmenu.unit.Big': 'Grand',
  'app.foodmenu.unit.Small': 'Petit',
  'app.foodmenu.unit.Medium': 'Normal',
  'app.foodmenu.unit.Normall': 'Normal',
  'app.foodmenu.unit.From': 'Dès',

  // Shop and basket
  'app.shop.goToCart': 'Voir le panier',
  'app.shop.order.makeaselection': 'faites votre choix',
  'app.shop.order.add': 'Ajouter',
  'app.shop.cart.noProducts': 'Votre panier est encore vide',
  'app.shop.cart.total': 'Total',
  'app.shop.cart.completeorder': 'Finaliser la commande',
  'app.shop.payment.pickuptime': 'Choisissez le jour et l’heure',
  'app.shop.takeaway': 'Retrait',

  // Back from the payment page
  'app.shop.payment.success.title': 'Merci pour votre commande',
  'app.shop.payment.success.text.pickup':
    'La commande {0} est enregistrée. Vous pourrez la retirer à {1} chez {2}.',
  'app.shop.payment.success.text.delivery': 'La commande {0} est enregistrée. {1}\u00a0: {2}',
  'app.shop.payment.failed.title': 'Votre paiement n’a pas abouti',
  'app.shop.payment.failed.text':
    'Ce moyen de paiement n’a pas fonctionné. Réessayez avec un autre.',
  'app.shop.payment.cancelled.title': 'Votre paiement a été interrompu',
  'app.shop.payment.cancelled.text': 'Réessayez ou annulez toute la commande.',
  'app.shop.payment.button.tryagain': 'Réessayer',

  // Title of the message about an order, before the shop's name
  'app.messages.order': 'Commande',
};

export default texts;
