/*
 * Builds two shops with their products, and works out at which times guests can still get an
 * order. `products` uses `sizes` to give some products options and matching variants, and `shops`
 * puts the products into each shop together with its opening hours. `freeMoments` then turns those
 * hours into quarters of an hour for the coming days and removes the ones that an order with
 * status "success" occupies. A shop starts without orders, so its free times shrink only as orders
 * are added to its `orders`.
 */
import { at } from './dates.ts';
import { say, type Text } from './texts.ts';

interface Option {
  /**
   * Sizes have id 1 or 2 in each product that has them, so an id identifies an option only
   * together with its product.
   */
  id: number;
  optionsname: Text;
  /**
   * Comes on top of the price of the product. A large pizza adds 4.5 to 11.5, which makes 16, and
   * mushrooms add another 1.5.
   */
  price: number;
}

interface OptionGroup {
  id: number;
  attributename: Text;
  /** "4" means that the guest must choose an option. "1" means that the choice is optional. */
  type: string;
  items: Option[];
}

interface Product {
  id: number;
  /**
   * Refers to the `id` of an entry in the shop's `categories`.
   */
  categoryId: number;
  name: Text;
  shortDescription: Text;
  /**
   * Price without options. For a product with sizes it is the price of the small one, since that
   * size adds 0.
   */
  price: number;
  productMainPhoto: string;
  options: OptionGroup[];
  /**
   * Attributes carry just a name, no option id, so a variant is matched to options by name.
   * `sizes` uses the same text values in both places, which keeps them equal.
   */
  combinations: { id: number; attributes: { name: Text }[] }[];
}

export interface Order {
  number: number;
  /**
   * `attributeCombinationId` refers to the id of a variant in `combinations`. It can be absent or
   * null, since plain products have no variants.
   */
  rows: { count: number; productId: number; attributeCombinationId?: number | null }[];
  shipping: number;
  /**
   * Must equal an `id` from `freeMoments`: the start in seconds divided by 900, the length of a
   * quarter, as a string. Another notation of the same time wouldn't block it.
   */
  slotId: string;
  /**
   * Only "success" makes a time unavailable. An order with another status leaves its time free for
   * others.
   */
  status: string;
}

export interface Shop {
  id: number;
  /** App to which the payment page returns. */
  brand: 'tovema' | 'orlimont';
  /**
   * `freeMoments` doesn't read these settings, just `hours`. A shop without delivery therefore
   * needs an empty `deliver` list as well as `hasDeliver: false`.
   */
  settings: { hasPickup: boolean; hasDeliver: boolean; deliveryCost: number };
  /**
   * Periods of each day in which guests can get their orders, in full hours. An empty list means
   * that the shop is closed.
   */
  hours: Record<'pickup' | 'deliver', [from: number, till: number][]>;
  categories: { id: number; name: Text; photo: string }[];
  products: Product[];
  orders: Order[];
}

/**
 * Both shops refer to this same array, so a change through one shop shows up in the other.
 */
const categories = [
  {
    id: 1,
    name: say(
      'Vers uit de oven',
      'Ofenfrisch',
      'Sorti du four',
      'Fra ovnen',
      'Fresh from the oven',
    ),
    photo: '/pictures/rolls.jpg',
  },
  {
    id: 2,
    name: say('Boodschappen', 'Lebensmittel', 'Épicerie', 'Dagligvarer', 'Groceries'),
    photo: '/pictures/groceries.jpg',
  },
  {
    id: 3,
    name: say('Warm', 'Warme Küche', 'Plats chauds', 'Varm mad', 'Hot food'),
    photo: '/pictures/pizza.jpg',
  },
];

const SIZE = 1;
const EXTRA = 2;

/**
 * Returns the options of a product: a small or large size, which the guest must choose, and extras.
 * `more` is the additional price of the large size. Each combination is a variant with its own id.
 */
function sizes(
  productId: number,
  [small, large]: [Text, Text],
  more: number,
  extras: Option[] = [],
) {
  // The order matters: the index yields the id and the price of a size below, and the order of the
  // variants.
  const names = [small, large];
  // The index is 0 for small and 1 for large, so with 4.5 for `more` the prices are 0 and 4.5.
  const size: OptionGroup = {
    id: SIZE,
    attributename: say('Formaat', 'Größe', 'Taille', 'Størrelse', 'Size'),
    type: '4',
    items: names.map((optionsname, index) => ({ id: index + 1, optionsname, price: index * more })),
  };
  const extra: OptionGroup = {
    id: EXTRA,
    attributename: say('Extra', 'Dazu', 'Supplément', 'Ekstra', 'Extra'),
    type: '1',
    items: extras,
  };
  // Variants with an extra must come last. If a guest chooses "large" and "cheese", the variants
  // "large" and "large, cheese" both match, and the app uses the last match.
  const variants = [
    ...names.map(name => [name]),
    ...names.flatMap(name => extras.map(({ optionsname }) => [name, optionsname])),
  ];
  // The pizza has two sizes and two extras, so 2 + 2 × 2 = 6 variants with ids 3010 to 3015; 3011
  // is large, and 3014 is large with mushrooms. Ten ids fit before those of the next product
  // begin, which is enough for four extras. Without extras, the second group is left out.
  return {
    options: extras.length > 0 ? [size, extra] : [size],
    combinations: variants.map((variant, index) => ({
      id: productId * 10 + index,
      attributes: variant.map(name => ({ name })),
    })),
  };
}

/**
 * Spreading this copies references, so plain products share the same two empty arrays. Replace the
 * arrays of a product rather than adding to them.
 */
const plain = { options: [], combinations: [] };

/**
 * A function, so that each shop gets its own product objects.
 */
const products = (): Product[] => [
  {
    id: 101,
    categoryId: 1,
    name: say('Bolletjes', 'Brötchen', 'Petits pains', 'Rundstykker', 'Bread rolls'),
    shortDescription: say(
      'Vier stuks, wit of bruin door elkaar',
      'Vier Stück, hell und dunkel gemischt',
      'Quatre pièces, blancs et complets',
      'Fire stykker, lyse og grove',
      'Four of them, white and brown',
    ),
    price: 2.4,
    productMainPhoto: '/pictures/rolls.jpg',
    ...plain,
  },
  {
    id: 102,
    categoryId: 1,
    name: say('Croissants', 'Croissants', 'Croissants', 'Croissanter', 'Croissants'),
    shortDescription: say(
      'Twee stuks, met roomboter',
      'Zwei Stück, mit Butter',
      'Deux pièces, pur beurre',
      'To stykker, med smør',
      'Two of them, with real butter',
    ),
    price: 2.7,
    productMainPhoto: '/pictures/croissants.jpg',
    ...plain,
  },
  {
    id: 103,
    categoryId: 1,
    name: say('Boerenbrood', 'Bauernbrot', 'Pain de campagne', 'Landbrød', 'Farmhouse loaf'),
    shortDescription: say(
      'Heel brood van zuurdesem',
      'Ganzes Brot mit Sauerteig',
      'Pain entier au levain',
      'Helt brød med surdej',
      'A whole sourdough loaf',
    ),
    price: 3.75,
    productMainPhoto: '/pictures/loaf.jpg',
    ...plain,
  },
  {
    id: 201,
    categoryId: 2,
    name: say('Eieren', 'Eier', 'Œufs', 'Æg', 'Eggs'),
    shortDescription: say(
      'Zes stuks, van de kippen van Veldrode',
      'Sechs Stück, von den Hühnern aus Veldrode',
      'Six œufs des poules de Veldrode',
      'Seks æg fra hønsene i Veldrode',
      'Six of them, from the hens of Veldrode',
    ),
    price: 2.6,
    productMainPhoto: '/pictures/eggs.jpg',
    ...plain,
  },
  {
    id: 202,
    categoryId: 2,
    name: say('Melk', 'Milch', 'Lait', 'Mælk', 'Milk'),
    shortDescription: say(
      'Halfvol, een liter',
      'Fettarm, ein Liter',
      'Demi-écrémé, un litre',
      'Letmælk, en liter',
      'Semi-skimmed, one litre',
    ),
    price: 1.45,
    productMainPhoto: '/pictures/milk.jpg',
    ...plain,
  },
  {
    id: 203,
    categoryId: 2,
    name: say('Boerenkaas', 'Bauernkäse', 'Fromage fermier', 'Gårdost', 'Farmhouse cheese'),
    shortDescription: say(
      'Belegen, een stuk van 250 gram',
      'Mittelalt, ein Stück von 250 Gramm',
      'Affiné, un morceau de 250 g',
      'Lagret, et stykke på 250 gram',
      'Matured, a piece of 250 grams',
    ),
    price: 4.95,
    productMainPhoto: '/pictures/cheese.jpg',
    ...plain,
  },
  {
    id: 301,
    categoryId: 3,
    name: say(
      'Pizza Margherita',
      'Pizza Margherita',
      'Pizza Margherita',
      'Pizza Margherita',
      'Pizza Margherita',
    ),
    shortDescription: say(
      'Tomaat, mozzarella en basilicum',
      'Tomate, Mozzarella und Basilikum',
      'Tomate, mozzarella et basilic',
      'Tomat, mozzarella og basilikum',
      'Tomato, mozzarella and basil',
    ),
    price: 11.5,
    productMainPhoto: '/pictures/margherita.jpg',
    ...sizes(
      301,
      [
        say('Normaal, 30 cm', 'Normal, 30 cm', 'Normale, 30 cm', 'Normal, 30 cm', 'Regular, 30 cm'),
        say('Groot, 40 cm', 'Groß, 40 cm', 'Grande, 40 cm', 'Stor, 40 cm', 'Large, 40 cm'),
      ],
      4.5,
      [
        {
          id: 11,
          optionsname: say(
            'Champignons',
            'Champignons',
            'Champignons',
            'Champignoner',
            'Mushrooms',
          ),
          price: 1.5,
        },
        {
          id: 12,
          optionsname: say(
            'Dubbele mozzarella',
            'Doppelt Mozzarella',
            'Double mozzarella',
            'Dobbelt mozzarella',
            'Double mozzarella',
          ),
          price: 2,
        },
      ],
    ),
  },
  {
    id: 302,
    categoryId: 3,
    name: say('Friet', 'Pommes frites', 'Frites', 'Pomfritter', 'Fries'),
    shortDescription: say(
      'Van aardappels uit de buurt',
      'Aus Kartoffeln aus der Nachbarschaft',
      'Aux pommes de terre du coin',
      'Af kartofler fra egnen',
      'Made from local potatoes',
    ),
    price: 3,
    productMainPhoto: '/pictures/fries.jpg',
    ...sizes(
      302,
      [
        say('Klein', 'Klein', 'Petite', 'Lille', 'Small'),
        say('Groot', 'Groß', 'Grande', 'Stor', 'Large'),
      ],
      1.25,
      [{ id: 21, optionsname: 'Mayonaise', price: 0.7 }],
    ),
  },
  {
    id: 303,
    categoryId: 3,
    name: say('Pannenkoeken', 'Pfannkuchen', 'Crêpes', 'Pandekager', 'Pancakes'),
    shortDescription: say(
      'Met stroop en rode vruchten',
      'Mit Sirup und roten Früchten',
      'Sirop et fruits rouges',
      'Med sirup og røde bær',
      'With syrup and red berries',
    ),
    price: 8.5,
    productMainPhoto: '/pictures/pancakes.jpg',
    ...plain,
  },
];

/**
 * Lists the starts of the quarters in a period, without the closing hour itself: 17 to 20 gives 12
 * times, from "17:00" to "19:45".
 */
const quarters = (from: number, till: number) =>
  Array.from({ length: (till - from) * 4 }, (_, index) => {
    // Minutes since midnight. From 8 with index 5 gives 480 + 75 = 555, which becomes "09:15".
    const minutes = from * 60 + index * 15;
    return [Math.floor(minutes / 60), minutes % 60].map(n => String(n).padStart(2, '0')).join(':');
  });

/**
 * Counts today as the first day, so `days` runs from 0 to 6. It also shifts which times are
 * dropped: positions 0, 5, 10 and so on today, but 4, 9, 14 tomorrow. Positions run on across the
 * periods of a day.
 */
const daysAhead = 7;

/**
 * Returns the free times for a pickup or delivery. Leaves out the times of paid orders, and some
 * others on each day, as if they were taken.
 */
export const freeMoments = ({ hours, orders }: Shop, type: string) =>
  Array.from({ length: daysAhead }, (_, days) =>
    (hours[type as keyof Shop['hours']] ?? [])
      .flatMap(([from, till]) => quarters(from, till))
      .filter((_, index) => (index + days) % 5 !== 0)
      .map(time => at(days, time)),
  )
    .flat()
    .map(start => ({ id: String(start / 900), start }))
    .filter(
      ({ id }) => !orders.some(({ slotId, status }) => slotId === id && status === 'success'),
    );

/**
 * Each call returns new shops with empty order lists, so orders last only as long as the caller
 * keeps the result. The first shop has 7 pickup hours, or 28 quarters, of which 22 remain on the
 * first day. The second has no delivery periods, so it gets no delivery times.
 */
export const shops = (): Shop[] => [
  {
    id: 7,
    brand: 'tovema',
    settings: { hasPickup: true, hasDeliver: true, deliveryCost: 2.5 },
    hours: {
      pickup: [
        [8, 11],
        [17, 21],
      ],
      deliver: [[17, 20]],
    },
    categories,
    products: products(),
    orders: [],
  },
  {
    id: 8,
    brand: 'orlimont',
    settings: { hasPickup: true, hasDeliver: false, deliveryCost: 0 },
    hours: { pickup: [[8, 20]], deliver: [] },
    categories,
    products: products(),
    orders: [],
  },
];
