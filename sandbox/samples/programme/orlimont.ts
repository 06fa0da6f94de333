import type { Text } from '../texts.ts';
import { occurrences } from './activity.ts';

const adults: Text = {
  nl: 'Vanaf 16 jaar',
  de: 'Ab 16 Jahren',
  fr: 'Dès 16 ans',
  da: 'Fra 16 år',
  en: 'Aged 16 and over',
};

export const orlimontProgramme = () => [
  ...occurrences('ORX', {
    id: 'beeches',
    name: {
      nl: 'Wandeling langs de oude beuken',
      de: 'Spaziergang zu den alten Buchen',
      fr: 'Promenade parmi les hêtres',
      da: 'Gåtur til de gamle bøge',
      en: 'Walk among the old beeches',
    },
    description: {
      nl: 'De tuinman van het landgoed vertelt wie de bomen plantte, en waarom er één scheef staat. We eindigen in de oranjerie, met thee uit eigen tuin.',
      de: 'Der Gärtner des Landguts erzählt, wer die Bäume gepflanzt hat und warum einer schief steht. Zum Abschluss gibt es in der Orangerie Tee aus dem eigenen Garten.',
      fr: 'Le jardinier du domaine raconte qui a planté les arbres, et pourquoi l’un d’eux penche. La promenade s’achève à l’orangerie, autour d’un thé du jardin.',
      da: 'Godsets gartner fortæller, hvem der plantede træerne, og hvorfor et af dem står skævt. Vi slutter i orangeriet med te fra haven.',
      en: 'The estate’s gardener tells who planted the trees, and why one of them leans. We end in the orangery with tea from the garden.',
    },
    media: '/pictures/beeches.jpg',
    locationId: 'O1',
    days: [0, 2, 4, 7, 9],
    time: '15:30-16:45',
    age: adults,
    cost: { nl: '€ 12,50', de: '12,50 €', fr: '12,50 €', da: '12,50 €', en: '€12.50' },
    reserveFacilityID: 'O1',
    signUp: {
      places: 10,
      taken: 4,
      participants: [
        {
          id: 51,
          name: { nl: 'Wandelaar', de: 'Gast', fr: 'Promeneur', da: 'Deltager', en: 'Walker' },
          description: adults,
          price: 12.5,
        },
      ],
      location: {
        nl: 'Oranjerie',
        de: 'Orangerie',
        fr: 'Orangerie',
        da: 'Orangeriet',
        en: 'Orangery',
      },
    },
  }),
  ...occurrences('ORX', {
    id: 'yoga',
    name: {
      nl: 'Yoga bij zonsopgang',
      de: 'Yoga bei Sonnenaufgang',
      fr: 'Yoga au lever du soleil',
      da: 'Yoga ved solopgang',
      en: 'Sunrise yoga',
    },
    description: {
      nl: 'Een rustig begin aan het water. De matten liggen klaar.',
      de: 'Ein ruhiger Beginn am Wasser. Die Matten liegen bereit.',
      fr: 'Un réveil en douceur au bord de l’eau. Les tapis vous attendent.',
      da: 'En rolig start ved vandet. Måtterne ligger klar.',
      en: 'A calm start by the water. Mats are ready for you.',
    },
    media: '/pictures/lake.jpg',
    locationId: 'O1',
    days: [1, 2, 3, 5, 8, 10],
    time: '07:30-08:30',
    age: adults,
    cost: { nl: 'Gratis', de: 'Kostenlos', fr: 'Gratuit', da: 'Gratis', en: 'Free' },
  }),
  ...occurrences('ORX', {
    id: 'kitchen',
    name: {
      nl: 'De moestuin op je bord',
      de: 'Der Gemüsegarten auf dem Teller',
      fr: 'Du potager à l’assiette',
      da: 'Køkkenhaven på tallerkenen',
      en: 'From the garden to your plate',
    },
    description: {
      nl: 'Pluk met de chef wat vandaag rijp is en proef wat zij ervan maakt.',
      de: 'Ernten Sie mit der Küchenchefin, was heute reif ist, und probieren Sie, was daraus wird.',
      fr: 'Cueillez avec la cheffe ce qui est mûr aujourd’hui, et goûtez ce qu’elle en fait.',
      da: 'Høst sammen med kokken, hvad der er modent i dag, og smag, hvad hun laver af det.',
      en: 'Pick what is ripe today with the chef, and taste what she makes of it.',
    },
    media: '/pictures/kitchen_garden.jpg',
    locationId: 'O1',
    days: [0, 3, 6, 10],
    time: 'at 16:00',
    age: adults,
    cost: { nl: '€ 24,50', de: '24,50 €', fr: '24,50 €', da: '24,50 €', en: '€24.50' },
    iReserve: true,
  }),
];
