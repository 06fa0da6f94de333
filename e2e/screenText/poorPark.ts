/** Sample park for which the backend services return as few details as possible. */
export const poorPark = {
  parks: {
    PKB: {
      address: null,
      latitude: null,
      longitude: null,
      images: [],
      qualifiers: [],
      email: null,
      phone: null,
      description: null,
      unitTypes: [{ code: 'DZ4' }],
      facilities: [
        { id: 'R', categories: ['contactAndInfo'] },
        { id: 'W', categories: ['wifi'] },
        { id: 'G', name: 'Affald', categories: ['goodToKnow'] },
        { id: 'S', name: 'Sauna', categories: ['onThePark'], reservationId: 'sauna' },
        { id: 'K', name: 'Kiosk', categories: ['foodAndDrink'] },
      ],
    },
  },
  region: {
    PKB: [
      { id: 'Hafen', name: 'Havnen', categories: ['10'], isLocationWithEvents: true },
      { id: 'Markt', name: 'Fiskemarked', categories: ['10'], isEvent: true },
    ],
  },
  promotions: {
    PKB: ['digital', 'fb', 'fe', 'park'].map(category => ({
      category,
      elements: [{ subcategory: 'groceries' }],
    })),
  },
  shops: {
    7: {
      settings: { hasPickup: true, hasDeliver: false, deliveryCost: null },
      categories: [{ id: 1, name: 'Brød' }],
      products: [{ id: 1, categoryId: 1, name: 'Rugbrød', options: [], combinations: [] }],
    },
  },
  menus: [
    {
      facilityId: 'K',
      type: 'diner',
      mainCategories: [{ subCategories: [{ courses: [{ title: 'Suppe' }] }] }],
    },
  ],
};

/**
 * Uses the same three keys as `richAnswers`, with as little in them as possible. The single
 * activity has an id, a name and a date, but no hours, place, price or age category, so a screen
 * has to cope without them. Its date is the day on which the simulated clock starts, so it counts
 * as an activity of today. The two meta answers are empty objects instead of missing keys, so
 * reading a field gives undefined and doesn't throw.
 */
export const poorAnswers = {
  activities: [{ id: 'Drachen-1', name: 'Drager', time: { date: '2027-06-16' } }],
  activityMeta: {},
  facilityMeta: {},
};
