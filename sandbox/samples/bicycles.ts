export interface Article {
  id: string;
  name: string;
  description: string;
  images: string[];
  available: boolean;
  price?: number;
  delivery?: boolean;
  /** Days on which all bikes of this kind are rented out, counted from today. */
  goneDays?: number[];
}

/** Articles of the bicycle rental. Their texts are only in Dutch. */
export const bicycles = (): Article[] => [
  {
    id: 'city',
    name: 'Stadsfiets',
    description: 'Zeven versnellingen, terugtraprem en een mand voorop',
    images: ['/pictures/bicycles.jpg'],
    available: true,
    price: 12.5,
    delivery: true,
  },
  {
    id: 'electric',
    name: 'Elektrische fiets',
    description: 'Tachtig kilometer trapondersteuning op één lading',
    images: ['/pictures/bicycles.jpg'],
    available: true,
    price: 27.5,
    delivery: true,
    goneDays: [2],
  },
  {
    id: 'kids',
    name: 'Kinderfiets',
    description: 'Van 20 tot 26 inch',
    images: ['/pictures/bicycles.jpg'],
    available: true,
    price: 8,
    delivery: false,
  },
];

export const bicycleAccessories = (): Article[] => [
  {
    id: 'seat',
    name: 'Kinderzitje',
    description: 'Voor kinderen tot 22 kilo',
    images: [],
    available: true,
  },
  {
    id: 'helmet',
    name: 'Fietshelm',
    description: 'Verstelbaar, in drie maten',
    images: [],
    available: true,
  },
];
