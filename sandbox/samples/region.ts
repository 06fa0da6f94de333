/*
 * Builds the lists of sights and events near three parks and hands them out by park code. Each
 * list is written as partial entries, which `point` completes with default values, so a field that
 * an entry leaves out still exists in the result. The lists are functions rather than constants:
 * `region` calls them anew, so a second call gives fresh objects and evaluates the `date` calls
 * again. Nothing is cached or shared between two results of `region`. `point` and
 * `PointOfInterest` are also exported, so that other lists of sights can be built in the same way.
 */
import { date } from './dates.ts';
import type { Text } from './texts.ts';

/**
 * Day of an event. The type 1 means "only on this day", 2 means "from this day on", and 3 means
 * "until this day".
 */
interface Day {
  /**
   * A single day takes one entry of type 1. A period takes two entries in the same list: the peat
   * barge has type 2 with `date(-10)` for its start and type 3 with `date(40)` for its end.
   */
  type: 1 | 2 | 3;
  /**
   * Holds the string that `date` returns, not a number of seconds as in the bookings.
   */
  date: string;
}

/**
 * Event that belongs to a sight and is stored inside it, in `activities`. An event that stands on
 * its own, such as the farmers' market, is a `PointOfInterest` with `isEvent` set instead.
 */
interface Happening {
  /**
   * Starts with the id of the sight that holds the event, as in "P3-bread" within "P3". The prefix
   * is typed by hand, so it has to be changed along with the id of the sight.
   */
  id: string;
  name: Text;
  /**
   * Isn't always plain text: the bread event wraps its first sentence in a `span` element with a
   * colour. Code that shows or shortens the description meets such tags.
   */
  description: Text;
  dates: Day[];
  /**
   * Uses the same codes as the categories of a sight, but isn't derived from them. The museum has
   * just "30", while its bread event has "10" and "30", so a filter on the museum's own categories
   * doesn't find the children's event.
   */
  categories: string[];
  /**
   * A list of image paths, whereas `media` of a sight is a single path. Code that handles both
   * kinds has to tell them apart.
   */
  media: string[];
}

/**
 * A complete sight, in which no field is optional. What a sight doesn't have is expressed as null,
 * false or an empty list, so readers needn't check for undefined. Events come in two forms: the
 * entry is itself an event and has `dates`, or it is a place that lists its events in
 * `activities`.
 */
export interface PointOfInterest {
  /**
   * The order of a list doesn't follow the ids: "P7" comes before "P6" near Heidehof. Look a sight
   * up by its id, not by its position.
   */
  id: string;
  /**
   * Either one string for all languages, as for the museum, or an object with a text per language.
   * The object may lack a language: the sights around Duinrand have no French texts.
   */
  name: Text;
  /**
   * May contain asterisks around a phrase, as in the treetop walk, where they enclose the height.
   * They are part of the string, so code that prints it unchanged prints them too.
   */
  description: Text;
  /**
   * True for an entry that is itself an event. The flag isn't derived from `dates`, so an event
   * needs both: the market sets the flag and gives one day of type 1.
   */
  isEvent: boolean;
  /**
   * True for a place that has its events in `activities`, such as the museum. Nothing computes the
   * flag from the list, so the two have to be kept in step by hand.
   */
  isLocationWithEvents: boolean;
  website: string | null;
  ticketsWebsite: string | null;
  /**
   * Set separately from `ticketsWebsite`, and not implied by it: the treetop walk has a ticket
   * shop while this stays false. The concert sets it to true without a ticket shop, and its
   * description sends guests to the reception.
   */
  ticketsAvailable: boolean;
  /**
   * The parts are strings because their formats differ by country: a zipcode can be "6731 BC",
   * "23747" or "PH99 1AA". Parsing one as a number would fail for two of these.
   */
  address: { street: string; streetNumber: string; zipcode: string; city: string };
  /**
   * In decimal degrees. Places west of Greenwich have a negative longitude, such as -4.052 for a
   * Scottish loch in the smaller regions, so the sign has to survive rounding and formatting.
   */
  location: { latitude: number; longitude: number };
  /**
   * Categories of the sight: "10" is for children, "20" nature, "30" culture, "40" shopping, "50"
   * active and "60" attractions.
   */
  categories: string[];
  /**
   * Path of one image, relative to the root of the site.
   */
  media: string;
  /**
   * Empty unless the entry gives its own events. Their days are in the `dates` of each event, not
   * in the `dates` of the sight.
   */
  activities: Happening[];
  /**
   * Empty for a sight that isn't tied to particular days. An empty list therefore doesn't mean
   * that the sight is closed.
   */
  dates: Day[];
}

/**
 * Fields that a caller of `point` must supply, because they have no default there. A new field of
 * `PointOfInterest` needs either a place in this list or a default in `point`; otherwise the
 * result of `point` no longer matches its return type.
 */
type Given = 'id' | 'name' | 'description' | 'address' | 'location' | 'categories' | 'media';

/**
 * Completes a sight. The caller's fields are spread last, so they win over the defaults: the
 * treetop walk replaces the null in `website`, but keeps the empty `activities`. Moving the spread
 * to the top would wipe out such values. A field that is passed explicitly as undefined also
 * replaces its default. The empty lists are created anew in each call, so adding an event to one
 * sight doesn't affect another.
 */
export const point = (
  own: Pick<PointOfInterest, Given> & Partial<PointOfInterest>,
): PointOfInterest => ({
  isEvent: false,
  isLocationWithEvents: false,
  website: null,
  ticketsWebsite: null,
  ticketsAvailable: false,
  activities: [],
  dates: [],
  ...own,
});

/**
 * The most varied list, useful for trying out each form of a sight: a place with events (P3), an
 * event by itself (P4), and entries that lean on the defaults, such as P2. The `date` calls run
 * when this function is called, not when the module loads.
 */
const aroundHeidehof = (): PointOfInterest[] => [
  point({
    id: 'P1',
    name: {
      nl: 'Boomkroonpad Veldrode',
      de: 'Baumwipfelpfad Veldrode',
      fr: 'Sentier des cimes de Veldrode',
      da: 'Trætopstien i Veldrode',
      en: 'Veldrode treetop walk',
    },
    description: {
      nl: 'Wandel op *20 meter hoogte* van boom naar boom. Met een goede blik zie je eekhoorns onder je lopen. Ook voor kinderwagens.',
      de: 'Spazieren Sie in *20 Metern Höhe* von Baum zu Baum. Wer genau hinsieht, entdeckt Eichhörnchen unter sich. Auch mit Kinderwagen.',
      fr: 'Promenez-vous d’arbre en arbre, à *20 mètres de haut*. En ouvrant l’œil, vous verrez des écureuils sous vos pieds. Accessible aux poussettes.',
      da: 'Gå fra træ til træ i *20 meters højde*. Kig godt efter, så ser du egern under dig. Også for barnevogne.',
      en: 'Stroll from tree to tree, *20 metres up*. Look closely and you will see squirrels below you. Pushchairs are welcome.',
    },
    address: { street: 'Bosweg', streetNumber: '14', zipcode: '6731 BC', city: 'Veldrode' },
    location: { latitude: 52.13, longitude: 5.64 },
    categories: ['10', '20'],
    media: '/pictures/treetops.jpg',
    website: 'www.treetopwalk.example',
    ticketsWebsite: 'https://tickets.treetopwalk.example/heidehof',
  }),
  point({
    id: 'P2',
    name: {
      nl: 'Zandverstuiving Het Lange Duin',
      de: 'Wanderdüne Het Lange Duin',
      fr: 'Les dunes de Het Lange Duin',
      da: 'Klitterne Het Lange Duin',
      en: 'The dunes of Het Lange Duin',
    },
    description: {
      nl: 'Een zandbak van 300 hectare. Neem een schepje mee, en genoeg water.',
      de: 'Ein Sandkasten von 300 Hektar. Nehmen Sie eine Schaufel mit und genug Wasser.',
      fr: 'Un bac à sable de 300 hectares. Emportez une pelle et assez d’eau.',
      da: 'En sandkasse på 300 hektar. Tag en skovl med, og rigeligt vand.',
      en: 'A sandpit of 300 hectares. Bring a spade, and plenty of water.',
    },
    address: { street: 'Zandpad', streetNumber: '', zipcode: '', city: 'Duinveld' },
    location: { latitude: 52.17, longitude: 5.71 },
    categories: ['20', '50'],
    media: '/pictures/dunes.jpg',
  }),
  point({
    id: 'P3',
    name: 'Museum De Veenderij',
    description: {
      nl: 'Hoe leefden de turfstekers hier? In de oude schuur ruik, voel en hoor je het. Elke week is er iets te doen.',
      de: 'Wie lebten hier die Torfstecher? In der alten Scheune riechen, fühlen und hören Sie es. Jede Woche ist etwas los.',
      fr: 'Comment vivaient les tourbiers ? Dans la vieille grange, on le sent, on le touche, on l’entend. Il s’y passe quelque chose chaque semaine.',
      da: 'Hvordan levede tørvegraverne her? I den gamle lade kan du dufte, mærke og høre det. Hver uge sker der noget.',
      en: 'How did the peat cutters live here? In the old barn you smell, feel and hear it. Something is on every week.',
    },
    address: { street: 'Turfkade', streetNumber: '3', zipcode: '6741 KL', city: 'Turfhaven' },
    location: { latitude: 52.06, longitude: 5.52 },
    categories: ['30'],
    media: '/pictures/barn.jpg',
    website: 'www.veenderij.example',
    ticketsAvailable: true,
    isLocationWithEvents: true,
    activities: [
      {
        id: 'P3-bread',
        name: {
          nl: 'Brood bakken in de turfoven',
          de: 'Brot backen im Torfofen',
          fr: 'Du pain cuit au four à tourbe',
          da: 'Bag brød i tørveovnen',
          en: 'Baking bread in the peat oven',
        },
        description: {
          nl: '<span style="color: #333">Kneed je eigen brood en eet het warm op.</span> Voor kinderen vanaf 4 jaar.',
          de: '<span style="color: #333">Kneten Sie Ihr eigenes Brot und essen Sie es warm.</span> Für Kinder ab 4 Jahren.',
          fr: '<span style="color: #333">Pétrissez votre pain et mangez-le tout chaud.</span> À partir de 4 ans.',
          da: '<span style="color: #333">Ælt dit eget brød, og spis det varmt.</span> For børn fra 4 år.',
          en: '<span style="color: #333">Knead your own loaf and eat it warm.</span> For children aged 4 and over.',
        },
        dates: [{ type: 1, date: date(2) }],
        categories: ['10', '30'],
        media: ['/pictures/loaf.jpg'],
      },
      {
        id: 'P3-boats',
        name: {
          nl: 'Varen met een turfschip',
          de: 'Fahrt mit dem Torfkahn',
          fr: 'Balade en bateau de tourbier',
          da: 'Sejltur med tørvebåd',
          en: 'A trip on a peat barge',
        },
        description: {
          nl: 'Een uur over de vaart, met koffie en verhalen van de schipper.',
          de: 'Eine Stunde über den Kanal, mit Kaffee und Geschichten des Schiffers.',
          fr: 'Une heure sur le canal, avec du café et les récits du batelier.',
          da: 'En time på kanalen med kaffe og skipperens historier.',
          en: 'An hour on the canal, with coffee and the skipper’s stories.',
        },
        dates: [
          { type: 2, date: date(-10) },
          { type: 3, date: date(40) },
        ],
        categories: ['30'],
        media: ['/pictures/canal.jpg'],
      },
    ],
  }),
  point({
    id: 'P4',
    name: {
      nl: 'Boerenmarkt op het plein',
      de: 'Bauernmarkt auf dem Platz',
      fr: 'Marché fermier sur la place',
      da: 'Bondemarked på torvet',
      en: 'Farmers’ market on the square',
    },
    description: {
      nl: 'Kaas, honing, appels en verse poffertjes. Om 9:00 uur is de keuze het grootst, om 12:00 uur de prijs het kleinst.',
      de: 'Käse, Honig, Äpfel und frische Poffertjes. Um 9:00 Uhr ist die Auswahl am größten, um 12:00 Uhr der Preis am kleinsten.',
      fr: 'Du fromage, du miel, des pommes et des poffertjes tout frais. Le plus grand choix est à 9 heures, les plus petits prix à midi.',
      da: 'Ost, honning, æbler og friske poffertjes. Klokken 9 er udvalget størst, klokken 12 er prisen mindst.',
      en: 'Cheese, honey, apples and fresh poffertjes. At 9:00 the choice is best, at 12:00 the price is.',
    },
    address: { street: 'Dorpsplein', streetNumber: '1', zipcode: '6731 AB', city: 'Veldrode' },
    location: { latitude: 52.11, longitude: 5.61 },
    categories: ['40'],
    media: '/pictures/market.jpg',
    isEvent: true,
    dates: [{ type: 1, date: date(3) }],
  }),
  point({
    id: 'P5',
    name: {
      nl: 'Kanoën op de Velde',
      de: 'Kanufahren auf der Velde',
      fr: 'Du canoë sur la Velde',
      da: 'Kano på Velde',
      en: 'Canoeing on the Velde',
    },
    description: {
      nl: 'Stap in bij de molen en laat je meedrijven. Na twee uur haalt een busje je op.',
      de: 'Steigen Sie an der Mühle ein und lassen Sie sich treiben. Nach zwei Stunden holt Sie ein Bus ab.',
      fr: 'Embarquez au moulin et laissez-vous porter. Une navette vous attend deux heures plus bas.',
      da: 'Stig i ved møllen, og lad dig drive med. Efter to timer henter en bus dig.',
      en: 'Get in at the mill and let yourself drift. Two hours later a minibus picks you up.',
    },
    address: { street: 'Molenkade', streetNumber: '22', zipcode: '6712 DE', city: 'Veldemond' },
    location: { latitude: 52.03, longitude: 5.66 },
    categories: ['50', '20'],
    media: '/pictures/river.jpg',
    website: 'https://www.canoe-velde.example',
  }),
  point({
    id: 'P7',
    name: {
      nl: 'Uitkijkpunt De Hoge Bult',
      de: 'Aussichtspunkt De Hoge Bult',
      fr: 'Le point de vue De Hoge Bult',
      da: 'Udsigtspunktet De Hoge Bult',
      en: 'De Hoge Bult viewpoint',
    },
    description: {
      nl: 'Op een heldere avond zie je vanaf hier vier kerktorens en de eerste ster.',
      de: 'An einem klaren Abend sehen Sie von hier vier Kirchtürme und den ersten Stern.',
      fr: 'Par soir clair, on y voit quatre clochers et la première étoile.',
      da: 'En klar aften ser du fire kirketårne og den første stjerne herfra.',
      en: 'On a clear evening you can see four church towers and the first star from here.',
    },
    address: { street: 'Heidepad', streetNumber: '', zipcode: '6731 ZZ', city: 'Veldrode' },
    location: { latitude: 52.12, longitude: 5.58 },
    categories: ['20', '80'],
    media: '/pictures/lookout.jpg',
  }),
  point({
    id: 'P6',
    name: {
      nl: 'Speelboerderij Klaver',
      de: 'Spielbauernhof Klaver',
      fr: 'La ferme à jouer Klaver',
      da: 'Legebondegården Klaver',
      en: 'Klaver play farm',
    },
    description: {
      nl: 'Geitjes voeren, trekker rijden en in het hooi springen. Binnen is ook plaats als het regent.',
      de: 'Ziegen füttern, Trecker fahren und ins Heu springen. Bei Regen ist auch drinnen Platz.',
      fr: 'Nourrir les chevreaux, conduire un tracteur, sauter dans le foin. Et s’il pleut, on joue à l’intérieur.',
      da: 'Fodr gederne, kør traktor, og hop i høet. Der er også plads indenfor, når det regner.',
      en: 'Feed the goats, ride a tractor and jump in the hay. There is room indoors too when it rains.',
    },
    address: { street: 'Klaverweg', streetNumber: '8', zipcode: '6733 GH', city: 'Duinveld' },
    location: { latitude: 52.15, longitude: 5.55 },
    categories: ['10', '60'],
    media: '/pictures/farm.jpg',
    ticketsWebsite: 'https://tickets.klaver.example',
  }),
];

/**
 * Listed under the park code ORX. R1 has both a website and a ticket shop, R2 keeps all the
 * defaults, and R3 is an event on one day with tickets but no ticket shop.
 */
const aroundOrlimont = (): PointOfInterest[] => [
  point({
    id: 'R1',
    name: {
      nl: 'Kasteeltuinen Beukenhorst',
      de: 'Schlossgärten Beukenhorst',
      fr: 'Les jardins du château de Beukenhorst',
      da: 'Slotshaverne Beukenhorst',
      en: 'The castle gardens of Beukenhorst',
    },
    description: {
      nl: 'Dwaal langs de vijvers en drink thee in de oranjerie.',
      de: 'Schlendern Sie an den Teichen entlang und trinken Sie Tee in der Orangerie.',
      fr: 'Flânez le long des étangs et prenez le thé à l’orangerie.',
      da: 'Gå en tur langs dammene, og drik te i orangeriet.',
      en: 'Wander past the ponds and take tea in the orangery.',
    },
    address: { street: 'Kasteellaan', streetNumber: '2', zipcode: '3941 AA', city: 'Hoogwoud' },
    location: { latitude: 52.07, longitude: 5.34 },
    categories: ['30', '80'],
    media: '/pictures/castle.jpg',
    ticketsWebsite: 'https://tickets.beukenhorst.example',
    website: 'https://www.beukenhorst.example',
  }),
  point({
    id: 'R2',
    name: {
      nl: 'Fietsen langs de wijngaard',
      de: 'Radtour zum Weingut',
      fr: 'À vélo jusqu’au vignoble',
      da: 'På cykel til vingården',
      en: 'Cycling to the vineyard',
    },
    description: {
      nl: 'Achttien kilometer door de heuvels, met een glas wit halverwege.',
      de: 'Achtzehn Kilometer durch die Hügel, mit einem Glas Weißwein auf halbem Weg.',
      fr: 'Dix-huit kilomètres dans les collines, avec un verre de blanc à mi-chemin.',
      da: 'Atten kilometer gennem bakkerne med et glas hvidvin halvvejs.',
      en: 'Eighteen kilometres through the hills, with a glass of white halfway.',
    },
    address: { street: 'Wijnpad', streetNumber: '40', zipcode: '3945 CD', city: 'Heuvelrode' },
    location: { latitude: 52.0, longitude: 5.38 },
    categories: ['50', '20'],
    media: '/pictures/vineyard.jpg',
  }),
  point({
    id: 'R3',
    name: {
      nl: 'Concert bij kaarslicht',
      de: 'Konzert bei Kerzenschein',
      fr: 'Concert aux chandelles',
      da: 'Koncert i stearinlysets skær',
      en: 'Concert by candlelight',
    },
    description: {
      nl: 'Een strijkkwartet speelt in de kapel. Kaarten liggen bij onze receptie.',
      de: 'Ein Streichquartett spielt in der Kapelle. Karten gibt es an unserer Rezeption.',
      fr: 'Un quatuor à cordes joue dans la chapelle. Les billets sont à notre réception.',
      da: 'En strygekvartet spiller i kapellet. Billetter fås i vores reception.',
      en: 'A string quartet plays in the chapel. Tickets are at our reception.',
    },
    address: { street: 'Kapelstraat', streetNumber: '5', zipcode: '3941 BB', city: 'Hoogwoud' },
    location: { latitude: 52.06, longitude: 5.31 },
    categories: ['30', '90'],
    media: '/pictures/chapel.jpg',
    ticketsAvailable: true,
    isEvent: true,
    dates: [{ type: 1, date: date(4) }],
  }),
];

/**
 * Listed under the park code PKB. The texts come in four languages, without French, so they
 * exercise the case in which a translation is absent. There are no events here, so `dates` and
 * `activities` stay empty.
 */
const aroundDuinrand = (): PointOfInterest[] => [
  point({
    id: 'S1',
    name: {
      de: 'Leuchtturm Dünenhagen',
      nl: 'Vuurtoren van Dünenhagen',
      da: 'Dünenhagen Fyr',
      en: 'Dünenhagen lighthouse',
    },
    description: {
      de: '142 Stufen, und oben reicht der Blick bis Dänemark. Bei Wind nehmen Sie besser die Mütze ab.',
      nl: '142 treden, en boven kijk je tot Denemarken. Waait het? Houd dan je pet vast.',
      da: '142 trin, og fra toppen kan du se til Danmark. Hold på hatten, når det blæser.',
      en: '142 steps, and from the top you can see Denmark. Hold on to your hat when it blows.',
    },
    address: { street: 'Am Leuchtturm', streetNumber: '1', zipcode: '23747', city: 'Dünenhagen' },
    location: { latitude: 54.03, longitude: 11.04 },
    categories: ['30', '60'],
    media: '/pictures/lighthouse.jpg',
    ticketsAvailable: true,
  }),
  point({
    id: 'S2',
    name: {
      de: 'Mit dem Rad zur Steilküste',
      nl: 'Fietsen naar de kliffen',
      da: 'På cykel til klinten',
      en: 'Cycling to the cliffs',
    },
    description: {
      de: 'Zwölf Kilometer immer am Meer entlang. Auf halber Strecke gibt es Kuchen.',
      nl: 'Twaalf kilometer langs de zee. Halverwege is er taart.',
      da: 'Tolv kilometer langs havet. Halvvejs er der kage.',
      en: 'Twelve kilometres along the sea, with cake halfway.',
    },
    address: { street: 'Küstenweg', streetNumber: '', zipcode: '23749', city: 'Klippenau' },
    location: { latitude: 54.08, longitude: 11.1 },
    categories: ['50', '20'],
    media: '/pictures/coast.jpg',
  }),
];

/** Returns the sights near the larger parks, by park code. */
export const region = (): Record<string, PointOfInterest[]> => ({
  PKA: aroundHeidehof(),
  PKB: aroundDuinrand(),
  ORX: aroundOrlimont(),
});
