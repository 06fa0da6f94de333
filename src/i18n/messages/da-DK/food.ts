import type source from '../nl-NL/food';

const texts: Record<keyof typeof source, string> = {
  // Restaurants and their menus
  'app.foodanddrinks.bookatable': 'Reservér bord',
  'app.foodmenu.overview.title.singular': 'Se vores menukort',
  'app.foodmenu.overview.title.plural': 'Se alle vores menukort',
  'app.foodmenu.overview.maincategory.arrangmenten_keuzemenu': 'Faste menuer',
  'app.foodmenu.overview.maincategory.arrangementen_keuzemenu': 'Faste menuer',
  'app.foodmenu.overview.maincategory.diner': 'Aftensmad',
  'app.foodmenu.overview.maincategory.dranken': 'Drikkevarer',
  'app.foodmenu.overview.maincategory.dranken_de': 'Drikkevarer',
  'app.foodmenu.overview.maincategory.dranken_de_pkf': 'Drikkevarer',
  'app.foodmenu.overview.maincategory.ijs': 'Is',
  'app.foodmenu.overview.maincategory.kids': 'Børnemenu',
  'app.foodmenu.overview.maincategory.lunch': 'Frokost',
  'app.foodmenu.overview.maincategory.ontbijt': 'Morgenmad',
  'app.foodmenu.overview.maincategory.pizza': 'Pasta og pizza',
  'app.foodmenu.overview.maincategory.pizza_de': 'Pasta og pizza',
  'app.foodmenu.overview.maincategory.streek_menu': 'Egnsretter',
  'app.foodmenu.overview.maincategory.wijnkaart': 'Vinkort',
  'app.foodmenu.overview.maincategory.wijnkaart_de': 'Vinkort',
  'app.foodmenu.overview.maincategory.braai': 'Braai fra grillen',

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
  'app.foodmenu.unit.8st': '8 stk.',
  'app.foodmenu.unit.20st': '20 stk.',
  'app.foodmenu.unit.Bottle': 'Flaske',
  'app.foodmenu.unit.Glass': 'Glas',
  'app.foodmenu.unit.Large': 'Stor',
  'app.foodmenu.unit.Big': 'Stor',
  'app.foodmenu.unit.Small': 'Lille',
  'app.foodmenu.unit.Medium': 'Normal',
  'app.foodmenu.unit.Normall': 'Normal',
  'app.foodmenu.unit.From': 'Fra',

  // Shop and basket
  'app.shop.goToCart': 'Gå til kurven',
  'app.shop.order.makeaselection': 'vælg her',
  'app.shop.order.add': 'Tilføj',
  'app.shop.cart.noProducts': 'Din kurv er tom',
  'app.shop.cart.total': 'I alt',
  'app.shop.cart.completeorder': 'Afslut bestillingen',
  'app.shop.payment.pickuptime': 'Vælg dag og tidspunkt',
  'app.shop.takeaway': 'Afhentning',

  // Back from the payment page
  'app.shop.payment.success.title': 'Tak for din bestilling',
  'app.shop.payment.success.text.pickup':
    'Bestilling {0} er modtaget. Du kan hente den kl. {1} hos {2}.',
  'app.shop.payment.success.text.delivery': 'Bestilling {0} er modtaget. {1}: {2}',
  'app.shop.payment.failed.title': 'Din betaling gik ikke igennem',
  'app.shop.payment.failed.text':
    'Det lykkedes ikke med denne betalingsmåde. Prøv igen med en anden.',
  'app.shop.payment.cancelled.title': 'Din betaling blev afbrudt',
  'app.shop.payment.cancelled.text': 'Prøv igen, eller annuller hele bestillingen.',
  'app.shop.payment.button.tryagain': 'Prøv igen',

  // Title of the message about an order, before the shop's name
  'app.messages.order': 'Bestilling',
};

export default texts;
