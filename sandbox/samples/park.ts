/*
 * Describes the data of a park and provides the builders that the sample parks are made with. Each
 * of park(), unitType() and facility() asks for a few required fields, adds defaults and then
 * spreads the caller's object over them, so a given value wins. Their results nest: types of
 * accommodation and facilities go into the lists of a park. openDaily() and features() produce the
 * smaller lists inside those.
 */
import { date } from './dates.ts';
import type { Text } from './texts.ts';

export interface UnitType {
  /** Code of the type. Bookings have the same code in `accommodationCode`. */
  code: string;
  name: Text;
  area: number;
  images: string[];
  indoorMaps: string[];
  maxPeople: number;
  maxAdults: number;
  maxChildren: number;
  maxBabycots: number;
  defaultChildChairs: number;
  numberOfBedrooms: number;
  numberOfBathrooms: number;
  featureGroups: { id: string; name: Text; sortOrder: number; features: Feature[] }[];
}

interface Feature {
  name: Text;
  sortOrder: number;
}

export interface OpeningHours {
  id: string;
  date: string;
  displayHint: string;
  /**
   * Has seconds, as in "09:00:00", when it comes from openDaily().
   */
  startTime: string | null;
  endTime: string | null;
}

export interface Facility {
  id: string;
  name: Text;
  reservationId: string | null;
  /**
   * Stays null, like the longitude, for entries that are not a place, such as the facts in "Good
   * to know".
   */
  latitude: number | null;
  longitude: number | null;
  website: string | null;
  openingHours: OpeningHours[];
  categories: string[];
  media: string | null;
  description: Text | null;
  lockType: string | null;
  mapMetaData: {
    filters: string[];
    keywords: Text[];
    /** For a waste container: the kinds of waste that it takes. */
    types: string[] | null;
    icon: string;
    isAssumption: boolean;
  } | null;
  /**
   * Written in the same form as the opening times, for example "09:00:00".
   */
  accessTimeArrivalDay: string | null;
  accessTimeDepartureDay: string | null;
}

export interface Unit {
  houseNumber: string;
  lat: number;
  lon: number;
  unitTypeIndicator: 'BUNGALOW' | 'CAMPING';
  lockType: string | null;
}

export interface ParkAddress {
  street: string;
  streetNumber: string;
  zipcode: string;
  city: string;
  country: string;
  region: string;
}

export interface Park {
  id: string;
  name: string;
  href: string;
  appEnabled: boolean;
  appEnabledLanguages: string[];
  qualifiers: { text: Text; svgURL: string }[];
  address: ParkAddress;
  latitude: number;
  longitude: number;
  images: string[];
  description: Text;
  email: string;
  phone: string;
  whatsapp: string | null;
  otherPhones: { number: string; description: Text }[];
  phoneSmartlockHelp: string | null;
  covidForm: string | null;
  media: string | null;
  allowAccommodationNavigation: boolean;
  interactiveMapEnabled: boolean;
  festivities: { snow: boolean; christmas: boolean; valentine: boolean; easter: boolean };
  featureGroups: { id: string; name: Text; sortOrder: number; features: Feature[] }[];
  digitalCleaningTasks: string[];

  unitTypes: UnitType[];
  facilities: Facility[];
  units: Unit[];
  mapMetaData: {
    zoomThresholds: {
      unitsVisibleSmall: number;
      unitsVisibleLarge: number;
      scaleMarkersBasedOnProximity: number;
    };
    categories: { id: string; icon: string; text: Text }[];
  } | null;
}

/**
 * The fields that park() has no default for. Leaving one of them out of a call is a type error.
 */
type Given = 'id' | 'name' | 'address' | 'latitude' | 'longitude' | 'images' | 'description';

/** Returns a park with default values for all optional fields. */
export function park(own: Pick<Park, Given> & Partial<Park>): Park {
  // Turns each run of characters other than ASCII letters, digits and underscores into one hyphen:
  // "Duinrand & Zee" becomes "duinrand-zee". A letter such as "ü" would become a hyphen too.
  const site = own.name.toLowerCase().replace(/\W+/g, '-');
  // The spread of the own values has to stay last, or the defaults would replace them. It replaces
  // whole fields: a list that is given is not merged with the default one. A key that is present
  // with the value undefined also overrides its default.
  return {
    href: `https://www.tovema.example/${site}`,
    appEnabled: true,
    appEnabledLanguages: ['nl-NL', 'de-DE', 'en-US'],
    qualifiers: [],
    email: `${site}@example.org`,
    phone: '+31 999 555 000',
    whatsapp: null,
    otherPhones: [],
    phoneSmartlockHelp: null,
    covidForm: null,
    media: null,
    allowAccommodationNavigation: false,
    interactiveMapEnabled: false,
    festivities: { snow: false, christmas: false, valentine: false, easter: false },
    featureGroups: [],
    digitalCleaningTasks: [],
    unitTypes: [],
    facilities: [],
    units: [],
    mapMetaData: null,
    ...own,
  };
}

/**
 * The order of the arguments decides the sort order, which starts at 1.
 */
export const features = (...names: Text[]): Feature[] =>
  names.map((name, index) => ({ name, sortOrder: index + 1 }));

/** Returns a type of accommodation, with default values for all optional fields. */
export function unitType(
  own: Pick<UnitType, 'code' | 'name' | 'area' | 'images' | 'maxPeople'> & Partial<UnitType>,
): UnitType {
  // Derives the missing numbers from maxPeople. For 4 people that gives 4 adults, 3 children and 2
  // bedrooms; an odd number such as 5 is rounded up to 3 bedrooms. One place is kept back from the
  // children, so that an adult fits in.
  return {
    indoorMaps: [],
    maxAdults: own.maxPeople,
    maxChildren: own.maxPeople - 1,
    maxBabycots: 1,
    defaultChildChairs: 1,
    numberOfBedrooms: Math.ceil(own.maxPeople / 2),
    numberOfBathrooms: 1,
    featureGroups: [],
    ...own,
  };
}

/**
 * Without own values, a facility has no place, no opening hours and no category, and does not
 * carry any map data.
 */
export function facility(own: Pick<Facility, 'id' | 'name'> & Partial<Facility>): Facility {
  return {
    reservationId: null,
    latitude: null,
    longitude: null,
    website: null,
    openingHours: [],
    categories: [],
    media: null,
    description: null,
    lockType: null,
    mapMetaData: null,
    accessTimeArrivalDay: null,
    accessTimeDepartureDay: null,
    ...own,
  };
}

/**
 * Today counts as the first day, so the offsets run from 0 to 13.
 */
const daysAhead = 14;

/**
 * Returns the same opening hours for each of the coming days. A period looks like "09:00-17:00".
 */
export const openDaily = (...periods: string[]): OpeningHours[] =>
  Array.from({ length: daysAhead }, (_, days) =>
    periods.map(period => {
      // Needs exactly the form "09:00-17:00", because the seconds are added to both halves without
      // a check. The start is also part of the id, so two periods of one day must start at
      // different times.
      const [start, end] = period.split('-');
      return {
        id: `${date(days)}-${start}`,
        date: date(days),
        displayHint: 'FromTo',
        startTime: `${start}:00`,
        endTime: `${end}:00`,
      };
    }),
  ).flat();
