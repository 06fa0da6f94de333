const texts = {
  // Restaurants and their menus
  'app.foodanddrinks.bookatable': 'Tafel reserveren',
  'app.foodmenu.overview.title.singular': 'Bekijk onze menukaart',
  'app.foodmenu.overview.title.plural': 'Bekijk onze menukaarten',
  'app.foodmenu.overview.maincategory.arrangmenten_keuzemenu': 'Arrangementen',
  'app.foodmenu.overview.maincategory.arrangementen_keuzemenu': 'Arrangementen',
  'app.foodmenu.overview.maincategory.diner': 'Diner',
  'app.foodmenu.overview.maincategory.dranken': 'Dranken',
  'app.foodmenu.overview.maincategory.dranken_de': 'Dranken',
  'app.foodmenu.overview.maincategory.dranken_de_pkf': 'Dranken',
  'app.foodmenu.overview.maincategory.ijs': 'IJs',
  'app.foodmenu.overview.maincategory.kids': 'Kindermenu',
  'app.foodmenu.overview.maincategory.lunch': 'Lunch',
  'app.foodmenu.overview.maincategory.ontbijt': 'Ontbijt',
  'app.foodmenu.overview.maincategory.pizza': 'Pasta en pizza',
  'app.foodmenu.overview.maincategory.pizza_de': 'Pasta en pizza',
  'app.foodmenu.overview.maincategory.streek_menu': 'Streekmenu',
  'app.foodmenu.overview.maincategory.wijnkaart': 'Wijnkaart',
  'app.foodmenu.overview.maincategory.wijnkaart_de': 'Wijnkaart',
  'app.foodmenu.overview.maincategory.braai': 'Braai- en grillmenu',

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
  'app.foodmenu.unit.8st': '8 st.',
  'app.foodmenu.unit.20st': '20 st.',
  'app.foodmenu.unit.Bottle': 'Fles',
  'app.foodmenu.unit.Glass': 'Glas',
  'app.foodmenu.unit.Large': 'Groot',
  'app.foodmenu.unit.Big': 'Groot',
  'app.foodmenu.unit.Small': 'Klein',
  'app.foodmenu.unit.Medium': 'Normaal',
  'app.foodmenu.unit.Normall': 'Normaal',
  'app.foodmenu.unit.From': 'Vanaf',

  // Shop and basket
  'app.shop.goToCart': 'Naar winkelmandje',
  'app.shop.order.makeaselection': 'maak je keuze',
  'app.shop.order.add': 'Toevoegen',
  'app.shop.cart.noProducts': 'Je winkelmandje is nog leeg',
  'app.shop.cart.total': 'Totaal',
  'app.shop.cart.completeorder': 'Bestelling afronden',
  'app.shop.payment.pickuptime': 'Kies een dag en tijd',
  'app.shop.takeaway': 'Afhalen',

  // Back from the payment page
  'app.shop.payment.success.title': 'Bedankt voor je bestelling',
  'app.shop.payment.success.text.pickup':
    'Bestelling {0} is geplaatst. Je kunt hem om {1} uur afhalen bij {2}.',
  'app.shop.payment.success.text.delivery': 'Bestelling {0} is geplaatst. {1}: {2}',
  'app.shop.payment.failed.title': 'Je betaling is niet gelukt',
  'app.shop.payment.failed.text':
    'Met deze betaalmethode lukte het niet. Probeer het opnieuw met een andere.',
  'app.shop.payment.cancelled.title': 'Je betaling is afgebroken',
  'app.shop.payment.cancelled.text': 'Probeer het opnieuw of annuleer de hele bestelling.',
  'app.shop.payment.button.tryagain': 'Probeer opnieuw',

  // Title of the message about an order, before the shop's name
  'app.messages.order': 'Bestelling',
};

export default texts;
