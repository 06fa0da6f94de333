import { date } from '../sandbox/samples/dates.ts';
import type { guests } from './guestActions.ts';
import type { Operation, Step } from './mutationCases.ts';
import type { Sandbox } from './sandbox.ts';

/** Test case for a query. `route` and `steps` lead to the screen that needs the query. */
interface QueryCase {
  route: [name: string, params: object];
  steps?: Step[];
  /** Text or test id that the screen shows while the query fails, if it shows no retry button. */
  otherwise?: string;
  /**
   * True if the query must succeed in earlier test cases, and fail only in its own. This test case
   * must then open a screen whose data the app hasn't loaded yet.
   */
  isNew?: true;
  /** Text or test id that appears only after the query has succeeded. */
  answer?: string | RegExp;
}

interface Visit {
  guest?: keyof typeof guests;
  state?: Parameters<Sandbox['state']>[0];
  /** Test cases, in the order in which they run. */
  queries: Partial<Record<Operation, QueryCase>>;
}

const atPark = { parkCode: 'PKA' };
const annas = { bookingReference: '41250001' };
const shop = { shopId: 7, facilityId: 'F3' };
const start: QueryCase['route'] = ['BottomTabs', { screen: 'StartTab' }];
const boats: QueryCase['route'] = ['FacilityBooking', { ...atPark, reservationId: 'boats' }];
const table: QueryCase['route'] = ['TableBooking', { ...atPark, restaurantId: 'hoeve' }];
const bikes: QueryCase['route'] = ['BikeRental', { ...atPark, reservationId: 'bikes' }];
const days = [`day-${date(1)}`, `day-${date(3)}`, 'next-button'];

export const visits: Record<string, Visit> = {
  'of a stay': {
    state: { parks: { PKA: { festivities: { christmas: true } } } },
    queries: {
      reservation: { route: ['Reservation', annas], answer: 'Who can we call?' },
      unitTypes: { route: ['Accommodation', annas], answer: 'Floor Plans' },
      profile: { route: ['Account', {}], answer: 'Anna de Vries' },
      pinCode: { route: ['PinCode', annas], answer: 'Your access code is valid' },
      bookingGuests: {
        route: ['KeyShare', { ...annas, showAllInCombi: false }],
        otherwise: 'Ben de Vries',
        answer: 'Activated',
      },
      wish: { route: start, otherwise: 'Contact reception', answer: 'wishing-tree-banner' },
    },
  },
  'of a park': {
    queries: {
      park: { route: ['ContactAndInfo', atPark], answer: 'Heideweg 1' },
      facilities: { route: ['AtThePark', atPark], answer: 'Rowing boats' },
      promoServices: { route: start, otherwise: 'Contact reception', answer: 'Order them online' },
      guides: { route: start, otherwise: 'Contact reception', answer: 'Around Heidehof' },
      poi: { route: ['InTheRegion', atPark], answer: 'Veldrode treetop walk' },
      activities: { route: ['Activities', atPark], answer: 'Forest treasure hunt' },
      activityMeta: {
        route: ['Activities', atPark],
        steps: ['forward-day', 'Skyflyer'],
        answer: 'There’s room for 10 more',
      },
      facilityMenus: {
        route: ['FoodAndDrinksDetail', { ...atPark, id: 'F3' }],
        otherwise: 'Opening hours',
        answer: 'food-menu',
      },
    },
  },
  'with something to book': {
    state: { tables: { hoeve: { maxGuests: 3 } } },
    queries: {
      facilityMeta: { route: boats, otherwise: 'How many?', answer: 'How many boats?' },
      facilityBookingAvailability: {
        route: boats,
        steps: ['next-button', 'Tomorrow'],
        answer: 'time-selector-button',
      },
      bikeRentalAvailability: { route: bikes, steps: days, answer: 'Stadsfiets' },
      bikeRentalAccessoriesAvailability: {
        route: bikes,
        steps: [...days, 'Stadsfiets', 'next-button'],
        answer: 'Fietshelm',
      },
      restaurantInfo: {
        route: table,
        steps: ['Adults More'],
        otherwise: 'How many of you are coming?',
        answer: 'For a group of 3 or more',
      },
      tableAvailability: {
        route: table,
        steps: ['next-button', 'Tomorrow'],
        answer: 'time-selector-button',
      },
    },
  },
  'of a shop': {
    queries: {
      shopCategories: { route: ['ProductCategories', shop], answer: 'Groceries' },
      shopProductsOfCategory: {
        route: ['ProductCategories', shop],
        steps: ['Hot food'],
        answer: 'Pizza Margherita',
      },
      shopProducts: {
        route: ['ProductCategories', shop],
        steps: ['Hot food', 'Pancakes'],
        answer: 'Add (€8.50)',
      },
      shopProductOptions: {
        route: ['ProductCategories', shop],
        steps: ['Hot food', 'Pizza Margherita'],
        isNew: true,
        answer: 'Large, 40 cm',
      },
      shopProductCombinations: {
        route: ['ProductCategories', shop],
        steps: ['Hot food', 'Fries'],
        isNew: true,
      },
      shopSettings: {
        route: ['CompleteOrder', shop],
        otherwise: 'Tomorrow',
        answer: 'Pick-up or delivery?',
      },
      shopAvailability: {
        route: ['CompleteOrder', shop],
        steps: ['Tomorrow'],
        answer: 'time-selector-button',
      },
    },
  },
  'of a map': {
    queries: {
      mapMetaData: {
        route: ['InteractiveMapLibre', atPark],
        otherwise: 'vector-map',
        answer: 'Waste',
      },
      accoGeo: {
        route: ['InteractiveMapLibre', atPark],
        otherwise: 'vector-map',
        answer: /^marker-acco_mine/,
      },
    },
  },
  'without a stay': {
    guest: 'dirk',
    state: { festivities: { christmas: true } },
    queries: {
      // At Christmas, the row for the appearance shows the name of the festive theme. The app
      // learns from this query that it is Christmas.
      appSettings: {
        route: ['BottomTabs', { screen: 'ProfileTab' }],
        otherwise: 'Automatic',
        answer: 'Starry night',
      },
    },
  },
};
