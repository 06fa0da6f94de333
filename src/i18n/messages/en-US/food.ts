import type source from '../nl-NL/food';

const texts: Record<keyof typeof source, string> = {
  // Restaurants and their menus
  'app.foodanddrinks.bookatable': 'Book a table',
  'app.foodmenu.overview.title.singular': 'Take a look at our menu',
  'app.foodmenu.overview.title.plural': 'Take a look at our menus',
  'app.foodmenu.overview.maincategory.arrangmenten_keuzemenu': 'Set menus',
  'app.foodmenu.overview.maincategory.arrangementen_keuzemenu': 'Set menus',
  'app.foodmenu.overview.maincategory.diner': 'Dinner',
  'app.foodmenu.overview.maincategory.dranken': 'Drinks',
  'app.foodmenu.overview.maincategory.dranken_de': 'Drinks',
  'app.foodmenu.overview.maincategory.dranken_de_pkf': 'Drinks',
  'app.foodmenu.overview.maincategory.ijs': 'Ice cream',
  'app.foodmenu.overview.maincategory.kids': 'Children’s menu',
  'app.foodmenu.overview.maincategory.lunch': 'Lunch',
  'app.foodmenu.overview.maincategory.ontbijt': 'Breakfast',
  'app.foodmenu.overview.maincategory.pizza': 'Pasta and pizza',
  'app.foodmenu.overview.maincategory.pizza_de': 'Pasta and pizza',
  'app.foodmenu.overview.maincategory.streek_menu': 'Regional menu',
  'app.foodmenu.overview.maincategory.wijnkaart': 'Wine list',
  'app.foodmenu.overview.maincategory.wijnkaart_de': 'Wine list',
  'app.foodmenu.overview.maincategory.braai': 'Braai grill menu',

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
  'app.foodmenu.unit.Bottle': 'Bottle',
  'app.foodmenu.unit.Glass': 'Glass',
  'app.foodmenu.unit.Large': 'Large',
  'app.foodmenu.unit.Big': 'Large',
  'app.foodmenu.unit.Small': 'Small',
  'app.foodmenu.unit.Medium': 'Regular',
  'app.foodmenu.unit.Normall': 'Regular',
  'app.foodmenu.unit.From': 'From',

  // Shop and basket
  'app.shop.goToCart': 'Go to basket',
  'app.shop.order.makeaselection': 'make your choice',
  'app.shop.order.add': 'Add',
  'app.shop.cart.noProducts': 'Your basket is still empty',
  'app.shop.cart.total': 'Total',
  'app.shop.cart.completeorder': 'Complete your order',
  'app.shop.payment.pickuptime': 'Choose a day and time',
  'app.shop.takeaway': 'Pick-up',

  // Back from the payment page
  'app.shop.payment.success.title': 'Thank you for your order',
  'app.shop.payment.success.text.pickup':
    'Order {0} has been placed. You can pick it up at {1} from {2}.',
  'app.shop.payment.success.text.delivery': 'Order {0} has been placed. {1}: {2}',
  'app.shop.payment.failed.title': 'Your payment didn’t go through',
  'app.shop.payment.failed.text': 'This payment method didn’t work. Try again with another one.',
  'app.shop.payment.cancelled.title': 'Your payment was cancelled',
  'app.shop.payment.cancelled.text': 'Try again or cancel the whole order.',
  'app.shop.payment.button.tryagain': 'Try again',

  // Title of the message about an order, before the shop's name
  'app.messages.order': 'Order',
};

export default texts;
