import type source from '../nl-NL/food';

const texts: Record<keyof typeof source, string> = {
  // Restaurants and their menus
  'app.foodanddrinks.bookatable': 'Tisch reservieren',
  'app.foodmenu.overview.title.singular': 'Entdecken Sie unsere Speisekarte',
  'app.foodmenu.overview.title.plural': 'Entdecken Sie unsere Speisekarten',
  'app.foodmenu.overview.maincategory.arrangmenten_keuzemenu': 'Menüs und Arrangements',
  'app.foodmenu.overview.maincategory.arrangementen_keuzemenu': 'Menüs und Arrangements',
  'app.foodmenu.overview.maincategory.diner': 'Abendessen',
  'app.foodmenu.overview.maincategory.dranken': 'Getränke',
  'app.foodmenu.overview.maincategory.dranken_de': 'Getränke',
  'app.foodmenu.overview.maincategory.dranken_de_pkf': 'Getränke',
  'app.foodmenu.overview.maincategory.ijs': 'Eis',
  'app.foodmenu.overview.maincategory.kids': 'Kindermenü',
  'app.foodmenu.overview.maincategory.lunch': 'Mittagessen',
  'app.foodmenu.overview.maincategory.ontbijt': 'Frühstück',
  'app.foodmenu.overview.maincategory.pizza': 'Pasta und Pizza',
  'app.foodmenu.overview.maincategory.pizza_de': 'Pasta und Pizza',
  'app.foodmenu.overview.maincategory.streek_menu': 'Regionales Menü',
  'app.foodmenu.overview.maincategory.wijnkaart': 'Weinkarte',
  'app.foodmenu.overview.maincategory.wijnkaart_de': 'Weinkarte',
  'app.foodmenu.overview.maincategory.braai': 'Braai-Grillmenü',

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
  'app.foodmenu.unit.8st': '8 Stk.',
  'app.foodmenu.unit.20st': '20 Stk.',
  'app.foodmenu.unit.Bottle': 'Flasche',
  'app.foodmenu.unit.Glass': 'Glas',
  'app.foodmenu.unit.Large': 'Groß',
  'app.foodmenu.unit.Big': 'Groß',
  'app.foodmenu.unit.Small': 'Klein',
  'app.foodmenu.unit.Medium': 'Normal',
  'app.foodmenu.unit.Normall': 'Normal',
  'app.foodmenu.unit.From': 'Ab',

  // Shop and basket
  'app.shop.goToCart': 'Zum Warenkorb',
  'app.shop.order.makeaselection': 'bitte wählen',
  'app.shop.order.add': 'Hinzufügen',
  'app.shop.cart.noProducts': 'Ihr Warenkorb ist noch leer',
  'app.shop.cart.total': 'Gesamt',
  'app.shop.cart.completeorder': 'Bestellung abschließen',
  'app.shop.payment.pickuptime': 'Tag und Uhrzeit wählen',
  'app.shop.takeaway': 'Abholung',

  // Back from the payment page
  'app.shop.payment.success.title': 'Danke für Ihre Bestellung',
  'app.shop.payment.success.text.pickup':
    'Bestellung {0} ist eingegangen. Sie können sie um {1} Uhr bei {2} abholen.',
  'app.shop.payment.success.text.delivery': 'Bestellung {0} ist eingegangen. {1}: {2}',
  'app.shop.payment.failed.title': 'Ihre Zahlung hat nicht geklappt',
  'app.shop.payment.failed.text':
    'Versuchen Sie es bitte noch einmal mit einer anderen Zahlungsart.',
  'app.shop.payment.cancelled.title': 'Ihre Zahlung wurde abgebrochen',
  'app.shop.payment.cancelled.text':
    'Versuchen Sie es erneut oder brechen Sie die ganze Bestellung ab.',
  'app.shop.payment.button.tryagain': 'Erneut versuchen',

  // Title of the message about an order, before the shop's name
  'app.messages.order': 'Bestellung',
};

export default texts;
