import { say, type Text } from './texts.ts';

interface Promotion {
  subcategory: string;
  title: Text;
  subtitle: Text;
  image: string | null;
  url: string;
}

/**
 * Offers to the guests of a park: "digital" for games on the phone, "fb" for food and drinks, "fe"
 * for fun and entertainment, and "park" for other offers at the park, such as bicycles.
 */
interface PromotionCategory {
  category: 'digital' | 'fb' | 'fe' | 'park';
  elements: Promotion[];
}

const groceries: Promotion = {
  subcategory: 'groceries',
  title: {
    nl: 'Boodschappen',
    de: 'Einkäufe',
    fr: 'Courses',
    da: 'Dagligvarer',
    en: 'Groceries',
  },
  subtitle: {
    nl: 'Voor tien uur besteld, vandaag bezorgd',
    de: 'Vor zehn Uhr bestellt, heute geliefert',
    fr: 'Commandées avant 10 h, livrées aujourd’hui',
    da: 'Bestilt før kl. 10, leveret i dag',
    en: 'Ordered before ten, delivered today',
  },
  image: '/pictures/groceries.jpg',
  url: 'https://shop.example.org/groceries',
};

const breakfast: Promotion = {
  subcategory: 'breakfast',
  title: {
    nl: 'Broodjes aan huis',
    de: 'Brötchen ans Haus',
    fr: 'Petits pains à domicile',
    da: 'Rundstykker til døren',
    en: 'Rolls at your door',
  },
  subtitle: {
    nl: 'Elke ochtend om half negen',
    de: 'Jeden Morgen um halb neun',
    fr: 'Chaque matin à 8 h 30',
    da: 'Hver morgen kl. 8.30',
    en: 'Every morning at half past eight',
  },
  image: null,
  url: 'https://shop.example.org/breakfast',
};

const courts: Promotion = {
  subcategory: 'reservations',
  title: {
    nl: 'Reserveer een baan',
    de: 'Platz reservieren',
    fr: 'Réserver un terrain',
    da: 'Reservér en bane',
    en: 'Book a court',
  },
  subtitle: {
    nl: 'Tennis, padel en bowlen',
    de: 'Tennis, Padel und Bowling',
    fr: 'Tennis, padel et bowling',
    da: 'Tennis, padel og bowling',
    en: 'Tennis, padel and bowling',
  },
  image: null,
  url: 'https://play.example.org/courts',
};

const bicycles: Promotion = {
  subcategory: 'bikerental',
  title: {
    nl: 'Fietsen huren',
    de: 'Fahrräder mieten',
    fr: 'Louer des vélos',
    da: 'Lej cykler',
    en: 'Rent bicycles',
  },
  subtitle: {
    nl: 'Van loopfiets tot tandem',
    de: 'Vom Laufrad bis zum Tandem',
    fr: 'De la draisienne au tandem',
    da: 'Fra løbecykel til tandem',
    en: 'From balance bike to tandem',
  },
  image: '/pictures/bicycles.jpg',
  url: 'https://play.example.org/bicycles',
};

const adventure: Promotion = {
  subcategory: 'adventure',
  title: {
    nl: 'Het geheim van de uil',
    de: 'Das Geheimnis der Eule',
    fr: 'Le secret de la chouette',
    da: 'Uglens hemmelighed',
    en: 'The owl’s secret',
  },
  subtitle: {
    nl: 'Een speurtocht over het park',
    de: 'Eine Schatzsuche durch den Park',
    fr: 'Un jeu de piste dans le parc',
    da: 'En skattejagt gennem parken',
    en: 'A trail through the park',
  },
  image: null,
  url: 'https://play.example.org/adventure',
};

/** Offer that leads to Orlimont's website, where guests reserve tennis courts and massages. */
const tennisAndMassage: Promotion = {
  subcategory: 'reservations',
  title: say(
    'Tennis en massage',
    'Tennis und Massage',
    'Tennis et massage',
    'Tennis og massage',
    'Tennis and massage',
  ),
  subtitle: say(
    'Kies je uur, wij leggen alles klaar',
    'Sie wählen die Stunde, wir bereiten alles vor',
    'Choisissez votre heure, tout sera prêt',
    'Vælg din time, så gør vi alt klar',
    'Choose your hour, and all will be ready',
  ),
  image: '/pictures/tennis.jpg',
  url: 'https://play.example.org/orlimont',
};

const breakfastInBed: Promotion = {
  ...breakfast,
  title: say(
    'Ontbijt in je suite',
    'Frühstück in der Suite',
    'Petit-déjeuner en suite',
    'Morgenmad i suiten',
    'Breakfast in your suite',
  ),
  image: '/pictures/croissants.jpg',
};

const riddle: Promotion = {
  ...adventure,
  title: say(
    'Het raadsel van de tuinman',
    'Das Rätsel des Gärtners',
    'L’énigme du jardinier',
    'Gartnerens gåde',
    'The gardener’s riddle',
  ),
  subtitle: say(
    'Een speurtocht over het landgoed',
    'Eine Schatzsuche auf dem Landgut',
    'Un jeu de piste dans le domaine',
    'En skattejagt på godset',
    'A trail through the estate',
  ),
};

/** Returns the offers by park code. Two parks have none. */
export const promotions = (): Record<string, PromotionCategory[]> => ({
  PKA: [
    { category: 'digital', elements: [adventure] },
    { category: 'fb', elements: [groceries, breakfast] },
    { category: 'fe', elements: [courts] },
    { category: 'park', elements: [bicycles] },
  ],
  PKB: [
    { category: 'fb', elements: [groceries] },
    { category: 'park', elements: [bicycles] },
  ],
  PKC: [{ category: 'fb', elements: [groceries] }],
  ORX: [
    { category: 'digital', elements: [riddle] },
    { category: 'fb', elements: [breakfastInBed, groceries] },
    { category: 'fe', elements: [tennisAndMassage] },
    { category: 'park', elements: [bicycles] },
  ],
});
