/*
 * Builds sample data that fills in the details which `poorPark` leaves out, for the same park PKB.
 * Small helpers turn short notations into the objects of the services, and the constants made with
 * them are assembled into `richPark` and `richAnswers` at the end. The parts refer to one another
 * by id: the menus and activities name the facilities K and S, so such an id has to change in
 * every place at once. The dates are fixed and start on 16 June 2027, the first day of the
 * simulated clock.
 */
import { at } from '../screenText.ts';

/**
 * Returns the opening hours of one day. Each period is a text such as "18:30-02:00", "From 10:00"
 * or "ClosedAllDay".
 */
const hours = (date: string, ...periods: string[]) =>
  periods.map(period => {
    // A dash marks a period with two times, which gets the hint "FromTo". Other texts begin with
    // their hint: "From 10:00" becomes "From" and "10:00", while "ClosedAllDay" has no space and
    // leaves `clock` undefined.
    const [displayHint, clock] = period.includes('-') ? ['FromTo', period] : period.split(' ');
    // "18:30-02:00" gives two different times. A single time counts as both start and end, so "To
    // 13:30" gives 13:30 twice, and a reader of either field finds it. Without a clock, the empty
    // list leaves both times undefined.
    const [startTime, endTime = startTime] = clock?.split('-') ?? [];
    // The date is the day on which the period starts. In "18:30-02:00" the end is smaller than the
    // start, because it belongs to the next morning.
    return { date, displayHint, startTime, endTime };
  });

/**
 * Covers today with two periods, one of them past midnight, then tomorrow, and then the last day
 * of June and the first of July, so that texts have to name different months. Two facilities share
 * this list, so a change here alters the texts of both.
 */
const openingHours = [
  ...hours('2027-06-16', '07:15-11:45', '18:30-02:00'),
  ...hours('2027-06-17', 'From 10:00'),
  ...hours('2027-06-30', 'ClosedAllDay'),
  ...hours('2027-07-01', 'To 13:30', 'At 20:15', 'OnRequest'),
];

/**
 * The ids are the same as in `poorPark`, so both parks show the same facilities with many or few
 * details. W and G have no opening hours, and S has its own shorter list. The access times of S
 * include seconds, unlike the opening hours.
 */
const facilities = [
  {
    id: 'R',
    name: 'Rezeption Süd',
    categories: ['contactAndInfo'],
    description: 'Im Haus mit der Fahne.',
    openingHours,
  },
  { id: 'W', name: 'WLAN', categories: ['wifi'], description: 'Netz: Düne, Kennwort: Möwe' },
  { id: 'G', name: 'Müll', categories: ['goodToKnow'], description: 'Sonntags nicht.' },
  {
    id: 'S',
    name: 'Sauna Nord',
    reservationId: 'sauna',
    categories: ['onThePark'],
    description: 'Bitte mit Handtuch.',
    openingHours: hours('2027-06-16', '08:20-23:40'),
    lockType: 'SaltoWallReaderPin',
    accessTimeArrivalDay: '16:05:00',
    accessTimeDepartureDay: '11:55:00',
  },
  {
    id: 'K',
    name: 'Kiosk am Deich',
    reservationId: 'moewe',
    categories: ['foodAndDrink'],
    description: 'Eis und Zeitungen.',
    openingHours,
  },
];

/**
 * The codes have to match the `accommodationCode` of the bookings in `richStay`, where the first
 * booking has DZ4 and the second one Zelt. The second type has no floor plan and no features.
 */
const unitTypes = [
  {
    code: 'DZ4',
    name: 'Dünenhaus',
    images: ['/pictures/beach.jpg', '/pictures/living.jpg'],
    indoorMaps: ['/pictures/floor-plan.svg'],
    featureGroups: [{ name: 'Küche', features: [{ name: 'Herd' }, { name: 'Mikrowelle' }] }],
  },
  { code: 'Zelt', name: 'Zeltplatz', images: ['/pictures/camping.jpg'] },
];

/**
 * The braces and asterisks in the slide are plain characters here, since the text is no template
 * literal. The data passes them on as they are. `fromArrivalDay` is a text, not a number.
 */
const guides = [
  {
    id: 'Ebbe',
    superTitle: 'Tipp',
    title: 'Ebbe und Flut',
    unitTypes: ['BUNGALOW', 'CAMPING'],
    fromArrivalDay: '-3',
    slides: [
      {
        superTitle: 'Zuerst',
        title: 'Der Kalender von {ParkName}',
        text: 'Hängt am *Kiosk*.',
        link: { text: 'Zum Kalender', url: 'https://ebbe.example' },
      },
    ],
  },
];

/**
 * The lists below use type 1 for a date that stands alone, and types 2 and 3 for the first and
 * second date of a pair.
 */
const day = (type: number, date: string) => ({ type, date });
const address = { street: 'Hafenweg', streetNumber: '7 b', zipcode: '23769', city: 'Burgtiefe' };
/**
 * Spread first into both entries of `region`, so that a field written after it would win. The
 * spread is shallow: both entries share the same address, location and categories objects.
 */
const place = {
  address,
  location: { latitude: 54.125, longitude: 11.03 },
  categories: ['10', '70'],
  website: 'www.hafen.example',
};
/**
 * The pairs of dates cross a boundary on purpose of the texts: the regatta runs from June into
 * July, and the fish market from 2027 into 2028. The harbour carries activities of its own, while
 * the market is itself an event with dates.
 */
const region = [
  {
    ...place,
    id: 'Hafen',
    name: 'Alter Hafen',
    description: 'Mit <span>Leuchtturm</span>.',
    ticketsWebsite: 'https://karten.example',
    ticketsAvailable: true,
    isLocationWithEvents: true,
    activities: [
      {
        id: 'Regatta',
        name: 'Regatta',
        description: 'Mit *Wind*.',
        dates: [day(2, '2027-06-30'), day(3, '2027-07-02')],
      },
      { id: 'Feuer', name: 'Feuerwerk', dates: [day(1, '2027-12-31')] },
    ],
  },
  {
    ...place,
    id: 'Markt',
    name: 'Fischmarkt',
    description: 'Früh da sein.',
    isEvent: true,
    dates: [day(2, '2027-12-30'), day(3, '2028-01-02')],
  },
];

/**
 * Repeats the subcategory in the title, the subtitle and the URL, so that a text on the screen
 * shows which offer it comes from. For "wifi", the title is "Angebot wifi".
 */
const offer = (subcategory: string) => ({
  subcategory,
  title: `Angebot ${subcategory}`,
  subtitle: `Mehr zu ${subcategory}`,
  url: `https://angebot.example/${subcategory}`,
});
/**
 * Has the same four categories as `poorPark`, but with different offers, and up to three in one
 * category.
 */
const promotions = [
  { category: 'digital', elements: [offer('adventure')] },
  { category: 'fb', elements: [offer('meals2'), offer('groceries'), offer('restaurant')] },
  { category: 'fe', elements: [offer('reservations'), offer('bikerental')] },
  { category: 'park', elements: [offer('wifi'), offer('map')] },
];

/** Sample park with all details that the backend services can return. */
export const richPark = {
  parks: {
    PKB: {
      address: { streetNumber: '40 c', country: 'DK' },
      email: 'post@example.org',
      phone: '+49 30 23125 011',
      whatsapp: 'https://wa.me/493023125012',
      covidForm: 'ja',
      otherPhones: [
        { number: '+49 30 23125 013', description: 'Tierarzt' },
        { number: '112', description: 'Notruf' },
      ],
      digitalCleaningTasks: [
        ...['beds', 'broomClean', 'dishwasher', 'crockery', 'garbage', 'fireplace'],
        ...['cleanDishware', 'furnitureResetting', 'seperateDisposal', 'finalInspection'],
      ],
      facilities,
      unitTypes,
      appEnabledLanguages: ['de-DE', 'fr-FR'],
    },
  },
  region: { PKB: region },
  guides: { PKB: guides },
  promotions: { PKB: promotions },
  shops: {
    7: {
      settings: { hasPickup: false, hasDeliver: true, deliveryCost: 2.95 },
      categories: [{ id: 1, name: 'Frisches', photo: '/pictures/eggs.jpg' }],
      products: [
        {
          id: 1,
          categoryId: 1,
          name: 'Räucheraal',
          shortDescription: 'Aus der Schlei',
          price: 1014.05,
          options: [
            {
              id: 1,
              attributename: 'Größe',
              type: '1',
              items: [
                { id: 1, optionsname: 'Halb', price: 0 },
                { id: 2, optionsname: 'Ganz', price: 8.5 },
              ],
            },
          ],
          combinations: [
            { id: 11, attributes: [{ name: 'Halb' }] },
            { id: 12, attributes: [{ name: 'Ganz' }] },
          ],
        },
      ],
    },
  },
  menus: [
    {
      facilityId: 'K',
      type: 'diner',
      name: 'abendkarte',
      mainCategories: [
        {
          title: 'Speisen',
          subCategories: [
            {
              title: 'Vom Grill',
              courses: [
                {
                  title: 'KRABBEN',
                  description: 'Mit Brot',
                  vega: true,
                  prices: [
                    { type: 'Small', price: 7.05 },
                    { type: 'Large', price: 1012.5 },
                  ],
                },
              ],
            },
          ],
          footers: [{ type: 'vega', title: 'VEGETARISCH', description: 'Ohne Fleisch' }],
        },
        {
          title: 'Getränke',
          subCategories: [
            {
              title: 'Bier',
              courses: [{ title: 'Helles', prices: [{ type: '33cl', price: 3.2 }] }],
            },
          ],
        },
      ],
    },
    { facilityId: 'K', type: 'lunch' },
  ],
};

/**
 * Serves as the first activity of `richAnswers` and as the base of the second one. The spread
 * there replaces `time` and `price` as a whole, so the second activity has no `reservationId`, but
 * it keeps `activityId`, the age category and `signUpNeeded`. The time runs past midnight, from
 * 22:30 to 00:15 on the next day. The deposit is the text "12.5" here and the number 0.5 in the
 * second activity, so both forms occur.
 */
const activity = {
  id: 'Drachen-1',
  activityId: 'Drachen',
  name: 'Drachen bauen',
  description: 'Aus Papier und Holz.',
  time: {
    date: '2027-06-16',
    displayHint: 'FromTo',
    startTime: '22:30',
    endTime: '00:15',
    reservationId: 'drachen',
  },
  locationId: 'S',
  reserveFacilityID: 'K',
  signUpNeeded: true,
  ageCategory: { ageFrom: 4, ageTo: 99, description: 'Ab 4 Jahren' },
  price: {
    description: '3,50 € pro Drachen',
    depositAmount: '12.5',
    depositHint: 'PerReservation',
  },
};

/**
 * Responses that replace the sandbox's own ones, by the name of the operation. They contain details
 * that its sample data lacks.
 */
export const richAnswers = {
  activities: [
    activity,
    {
      ...activity,
      id: 'Watt-1',
      name: 'Wattwanderung',
      iReserve: true,
      locationId: 'K',
      reserveFacilityID: 'S',
      time: { date: '2027-06-16', displayHint: 'OpenAllDay' },
      price: { description: 'Gratis', depositAmount: 0.5, depositHint: 'PerPerson' },
    },
  ],
  activityMeta: {
    DateFrom: at('2027-06-16 22:30'),
    Free: 1,
    participants: [
      { id: 1, name: 'Kind', description: 'Kind bis 12', price: '2.25' },
      { id: 2, name: 'Erwachsene', description: 'Ab 13 Jahren', price: 4 },
    ],
    deposit: 7.5,
    depositType: 'PERSON',
    depositLocation: 'Rezeption Süd',
    childMayReturnAlone: true,
    disclaimerRequired: true,
  },
  facilityMeta: {
    amountMinimum: 1,
    amountMaximum: 1,
    placesSingle: 'Bank',
    placesPlural: 'Bänke',
  },
};
