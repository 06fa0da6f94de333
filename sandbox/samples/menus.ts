/*
 * Holds the sample menus of three facilities and the small helpers that write them compactly.
 * `say` makes the texts, `dish` and `green` turn a title and price into a course, and `menu` wraps
 * pages of courses in the nested shape of `Menu`, adding positions and footers. The menus are
 * built once, when the module loads, so helpers and shared dishes that are constants must stand
 * above the menus that use them.
 */
import { say, type Text } from './texts.ts';

/**
 * One dish or drink. `prices` is a list even for a single price, so that a reader handles one size
 * and several sizes in the same way.
 */
interface Course {
  title: Text;
  description: Text | null;
  vega: boolean;
  /**
   * `type` is null when there is just one price and holds the size otherwise, such as 'Large'. It
   * is a plain string, not a `Text`, so a size reads the same in all languages.
   */
  prices: { type: string | null; price: number }[];
}

/**
 * A menu has two levels of headings: main categories, which are the pages, and subcategories
 * within them. `name` and `price` may be null, and `menu` sets both to null.
 */
interface Menu {
  facilityId: string;
  type: string;
  name: string | null;
  price: number | null;
  mainCategories: {
    title: Text;
    subCategories: { title: Text; courses: Course[]; footers: null; position: number }[];
    footers: { type: string; title: string; description: null }[];
    position: number;
  }[];
}

/**
 * Either one price or a price for each size. The sizes keep the order in which they are written,
 * because keys such as '30cl' are not whole numbers; a key such as '30' would move to the front.
 */
type Price = number | Record<string, number>;

/**
 * Without a description the course gets null, not undefined, so the field survives conversion to
 * JSON. To set `vega` by position a caller must also pass a description, which is why `green`
 * exists.
 */
function dish(title: Text, price: Price, description: Text | null = null, vega = false): Course {
  // Brings both forms of `Price` to one list. 3.1 becomes [{ type: null, price: 3.1 }], and {
  // Small: 6.5, Large: 9.75 } becomes two entries with the types 'Small' and 'Large'. An empty
  // record would give a course without prices.
  const prices =
    typeof price === 'number'
      ? [{ type: null, price }]
      : Object.entries(price).map(([type, each]) => ({ type, price: each }));
  return { title, description, vega, prices };
}

/**
 * Makes a vegetarian course. The flag also decides whether the page gets a footer in `menu`. As a
 * constant, unlike the function `dish`, it can't be called before this line has run, so it must
 * stay above `soup`.
 */
const green = (title: Text, price: Price, description: Text | null = null) =>
  dish(title, price, description, true);

/**
 * Takes the pages as nested pairs, a title with its parts and a part's title with its courses, so
 * that a menu can be written without positions or footers.
 */
function menu(
  facilityId: string,
  type: string,
  pages: [title: Text, parts: [title: Text, courses: Course[]][]][],
): Menu {
  // Positions are array indexes, so they start at 0 and begin again on each page: in `drinks`,
  // 'Cold' is page 1 and its parts are 0 and 1. Reordering the input is enough to reorder the
  // menu. The footer is decided for each page: one vegetarian course in any part adds it, and a
  // page without one gets an empty list, not null.
  return {
    facilityId,
    type,
    name: null,
    price: null,
    mainCategories: pages.map(([title, parts], position) => ({
      title,
      subCategories: parts.map(([name, courses], index) => ({
        title: name,
        courses,
        footers: null,
        position: index,
      })),
      footers: parts.some(([, courses]) => courses.some(({ vega }) => vega))
        ? [{ type: 'vega', title: 'VEGETARISCH', description: null }]
        : [],
      position,
    })),
  };
}

/**
 * These headings can serve at both levels. A page with a single part often repeats its own title
 * for that part, as the starters do in `dinner` and `garden`.
 */
const starters = say('Voorgerechten', 'Vorspeisen', 'Entrées', 'Forretter', 'Starters');
const mains = say('Hoofdgerechten', 'Hauptgerichte', 'Plats', 'Hovedretter', 'Mains');
const desserts = say('Nagerechten', 'Nachspeisen', 'Desserts', 'Desserter', 'Desserts');
const kids = say('Kinderen', 'Kinder', 'Enfants', 'Børn', 'Children');
const cold = say('Koud', 'Kalt', 'Froid', 'Kolde', 'Cold');
const warm = say('Warm', 'Heiß', 'Chaud', 'Varme', 'Hot');

/**
 * Appears in both `dinner` and `garden`, so a new price or text here changes the menus of two
 * facilities.
 */
const soup = green(
  say('POMPOENSOEP', 'KÜRBISSUPPE', 'VELOUTÉ DE POTIRON', 'GRÆSKARSUPPE', 'PUMPKIN SOUP'),
  7.5,
  say(
    'Met gebrande pitten en brood uit eigen oven',
    'Mit gerösteten Kernen und Brot aus dem eigenen Ofen',
    'Graines grillées et pain de notre four',
    'Med ristede kerner og brød fra vores egen ovn',
    'With toasted seeds and bread from our own oven',
  ),
);

const pancakes = green(
  say('Pannenkoek', 'Pfannkuchen', 'Crêpe', 'Pandekage', 'Pancake'),
  { Small: 6.5, Large: 9.75 },
  say(
    'Met appel, stroop of allebei',
    'Mit Apfel, Sirup oder beidem',
    'Aux pommes, au sirop ou les deux',
    'Med æble, sirup eller begge dele',
    'With apple, syrup or both',
  ),
);

/**
 * No course here is made with `green`, not even the tea or the juice, so both pages have an empty
 * list of footers.
 */
const drinks = menu('F3', 'dranken', [
  [
    warm,
    [
      [
        say('Koffie en thee', 'Kaffee und Tee', 'Cafés et thés', 'Kaffe og te', 'Coffee and tea'),
        [
          dish(say('Koffie', 'Kaffee', 'Café', 'Kaffe', 'Coffee'), 3.1),
          dish(
            say(
              'Verse muntthee',
              'Frischer Minztee',
              'Thé à la menthe fraîche',
              'Frisk myntete',
              'Fresh mint tea',
            ),
            3.6,
          ),
        ],
      ],
    ],
  ],
  [
    cold,
    [
      [
        say('Van het vat', 'Vom Fass', 'À la pression', 'Fra fad', 'On tap'),
        [
          dish(say('Heidebier', 'Heidebier', 'Bière de la lande', 'Hedeøl', 'Heath beer'), {
            '30cl': 4.2,
            '50cl': 6.4,
          }),
        ],
      ],
      [
        say('Zonder alcohol', 'Ohne Alkohol', 'Sans alcool', 'Uden alkohol', 'Without alcohol'),
        [
          dish(
            say(
              'Appelsap van de boomgaard',
              'Apfelsaft aus dem Obstgarten',
              'Jus de pomme du verger',
              'Æblejuice fra frugthaven',
              'Apple juice from the orchard',
            ),
            { Glass: 3.4, Bottle: 9.5 },
          ),
        ],
      ],
    ],
  ],
]);

/**
 * Each of the four pages has at least one vegetarian course, so each gets the footer. On the first
 * page the soup is enough, although the trout next to it isn't vegetarian.
 */
const dinner = menu('F3', 'diner', [
  [
    starters,
    [
      [
        starters,
        [
          soup,
          dish(
            say(
              'Gerookte forel',
              'Geräucherte Forelle',
              'Truite fumée',
              'Røget ørred',
              'Smoked trout',
            ),
            11.5,
            say(
              'Uit de beek achter het park, met mierikswortel',
              'Aus dem Bach hinter dem Park, mit Meerrettich',
              'Du ruisseau derrière le parc, au raifort',
              'Fra bækken bag parken, med peberrod',
              'From the brook behind the park, with horseradish',
            ),
          ),
        ],
      ],
    ],
  ],
  [
    mains,
    [
      [
        say('Uit de oven', 'Aus dem Ofen', 'Au four', 'Fra ovnen', 'From the oven'),
        [
          green(
            say(
              'Geroosterde bloemkool',
              'Gerösteter Blumenkohl',
              'Chou-fleur rôti',
              'Ristet blomkål',
              'Roasted cauliflower',
            ),
            17.5,
            say(
              'Linzen, hazelnoot, groene saus',
              'Linsen, Haselnuss, grüne Soße',
              'Lentilles, noisettes, sauce verte',
              'Linser, hasselnød, grøn sauce',
              'Lentils, hazelnut, green sauce',
            ),
          ),
          dish(
            say('Stoofpot van rund', 'Rinderschmortopf', 'Bœuf mijoté', 'Oksegryde', 'Beef stew'),
            21.5,
            say(
              'Acht uur op het vuur, met rode kool',
              'Acht Stunden geschmort, mit Rotkohl',
              'Huit heures sur le feu, chou rouge',
              'Otte timer over ilden, med rødkål',
              'Eight hours over the fire, with red cabbage',
            ),
          ),
        ],
      ],
    ],
  ],
  [
    desserts,
    [
      [
        desserts,
        [
          green(
            say('Appeltaart', 'Apfelkuchen', 'Tarte aux pommes', 'Æblekage', 'Apple pie'),
            6.5,
            say(
              'Warm, met slagroom',
              'Warm, mit Sahne',
              'Tiède, à la chantilly',
              'Lun, med flødeskum',
              'Warm, with whipped cream',
            ),
          ),
        ],
      ],
    ],
  ],
  [kids, [[kids, [pancakes]]]],
]);

/**
 * One page with one part. The fries bring in the vegetarian footer, while the other snack keeps
 * `vega` false.
 */
const snacks = menu('F7', 'lunch', [
  [
    warm,
    [
      [
        say(
          'Uit de frituur',
          'Aus der Fritteuse',
          'De la friteuse',
          'Fra friturekogeren',
          'From the fryer',
        ),
        [
          green(say('Friet', 'Pommes frites', 'Frites', 'Pomfritter', 'Fries'), {
            Small: 3,
            Large: 4.25,
          }),
          dish(
            say('Bitterballen', 'Bitterballen', 'Bitterballen', 'Bitterballen', 'Bitterballen'),
            { '8st': 7.5, '20st': 16 },
          ),
        ],
      ],
    ],
  ],
]);

const garden = menu('O3', 'diner', [
  [starters, [[starters, [soup]]]],
  [
    mains,
    [
      [
        mains,
        [
          green(
            say(
              'Pizza uit de moestuin',
              'Pizza aus dem Küchengarten',
              'Pizza du potager',
              'Pizza fra køkkenhaven',
              'Pizza from the garden',
            ),
            16.5,
            say(
              'Courgette, munt, geitenkaas',
              'Zucchini, Minze, Ziegenkäse',
              'Courgette, menthe, chèvre',
              'Squash, mynte, gedeost',
              'Courgette, mint, goat’s cheese',
            ),
          ),
          dish(
            say('Snoekbaars', 'Zander', 'Sandre', 'Sandart', 'Pikeperch'),
            24,
            say(
              'Met venkel en een saus van mosterd',
              'Mit Fenchel und Senfsoße',
              'Au fenouil, sauce moutarde',
              'Med fennikel og sennepssauce',
              'With fennel and a mustard sauce',
            ),
          ),
        ],
      ],
    ],
  ],
]);

/**
 * `facilityId` doesn't identify a menu: 'F3' has both `dinner` and `drinks`, which differ in
 * `type`. That is why this is a list and not a record by facility. Its order is set here, apart
 * from the order of the constants above.
 */
export const menus = (): Menu[] => [dinner, drinks, snacks, garden];
