import { facility, openDaily, type Park, park, unitType } from '../park.ts';
import { goodToKnow } from './goodToKnow.ts';
import { inTheHouse } from './heidehof.ts';

/** The second brand's only park. */
export const orlimont = (): Park =>
  park({
    id: 'ORX',
    name: 'Orlimont Resort',
    href: 'https://www.orlimont.example',
    appEnabledLanguages: ['nl-NL', 'de-DE', 'fr-FR', 'da-DK', 'en-US'],
    address: {
      street: 'Landgoedlaan',
      streetNumber: '100',
      zipcode: '3941 ZK',
      city: 'Hoogwoud',
      country: 'NL',
      region: 'Utrecht',
    },
    latitude: 52.05,
    longitude: 5.3,
    images: ['/pictures/reception.jpg', '/pictures/restaurant.jpg'],
    phone: '+31 999 555 030',
    description: {
      nl: 'Een landgoed met oude beuken, een spa en een keuken die de moestuin volgt. Kom tot rust; wij regelen de rest.',
      de: 'Ein Landgut mit alten Buchen, einem Spa und einer Küche, die dem Gemüsegarten folgt. Kommen Sie zur Ruhe; um alles andere kümmern wir uns.',
      fr: 'Un domaine aux hêtres centenaires, un spa et une cuisine qui suit le potager. Reposez-vous, nous nous occupons du reste.',
      da: 'Et gods med gamle bøge, en spa og et køkken, der følger køkkenhaven. Find roen; vi klarer resten.',
      en: 'An estate with old beech trees, a spa and a kitchen that follows the vegetable garden. Unwind; we see to the rest.',
    },
    allowAccommodationNavigation: true,
    digitalCleaningTasks: ['dishwasher', 'garbage', 'finalInspection'],
    unitTypes: [
      unitType({
        code: 'OR4',
        name: {
          nl: 'Suite aan het bos',
          de: 'Waldsuite',
          fr: 'Suite en forêt',
          da: 'Skovsuite',
          en: 'Woodland suite',
        },
        area: 96,
        images: ['/pictures/dusk.jpg', '/pictures/living.jpg', '/pictures/bedroom.jpg'],
        indoorMaps: ['/pictures/floor-plan.svg'],
        maxPeople: 4,
        numberOfBathrooms: 2,
        featureGroups: inTheHouse,
      }),
    ],
    facilities: [
      facility({
        id: 'O1',
        name: {
          nl: 'Receptie',
          de: 'Rezeption',
          fr: 'Réception',
          da: 'Reception',
          en: 'Reception',
        },
        latitude: 52.05,
        longitude: 5.3,
        categories: ['contactAndInfo'],
        openingHours: openDaily('07:00-23:00'),
        media: '/pictures/restaurant.jpg',
        description: {
          nl: 'Zeg het maar. Een tafel, een taxi of een extra kussen: we regelen het graag.',
          de: 'Sagen Sie es einfach. Ein Tisch, ein Taxi oder ein Kissen mehr: Wir kümmern uns gern darum.',
          fr: 'Dites-nous tout. Une table, un taxi ou un oreiller de plus : nous nous en chargeons avec plaisir.',
          da: 'Bare sig til. Et bord, en taxa eller en ekstra pude: Vi klarer det gerne.',
          en: 'Just say the word. A table, a taxi or one more pillow: we are happy to see to it.',
        },
      }),
      facility({
        id: 'O2',
        name: { nl: 'Spa', de: 'Spa', fr: 'Spa', da: 'Spa', en: 'Spa' },
        latitude: 52.0504,
        longitude: 5.3012,
        categories: ['onThePark'],
        openingHours: openDaily('10:00-22:00'),
        media: '/pictures/lake.jpg',
        description: {
          nl: 'Drie sauna’s, een buitenbad van 36 graden en uitzicht op de beuken. Na 20:00 uur is het er stil.',
          de: 'Drei Saunen, ein Außenbecken mit 36 Grad und Blick auf die Buchen. Ab 20:00 Uhr ist es dort still.',
          fr: 'Trois saunas, un bassin extérieur à 36 degrés et la vue sur les hêtres. Après 20 heures, le silence règne.',
          da: 'Tre saunaer, et udendørs bassin på 36 grader og udsigt til bøgene. Efter kl. 20.00 er der stille.',
          en: 'Three saunas, an outdoor pool at 36 degrees and a view of the beeches. After 20:00 it is quiet there.',
        },
      }),
      facility({
        id: 'O3',
        name: 'De Moestuin',
        latitude: 52.0498,
        longitude: 5.3005,
        categories: ['foodAndDrink', 'onThePark'],
        openingHours: openDaily('07:30-10:30', '12:00-22:00'),
        media: '/pictures/pizza.jpg',
        description: {
          nl: 'De kok plukt om vier uur wat er ’s avonds op je bord ligt.',
          de: 'Um vier Uhr pflückt der Koch, was abends auf Ihrem Teller liegt.',
          fr: 'À 16 heures, le chef cueille ce que vous trouverez le soir dans votre assiette.',
          da: 'Klokken fire plukker kokken det, der om aftenen ligger på din tallerken.',
          en: 'At four o’clock the chef picks what will be on your plate that evening.',
        },
      }),
      ...goodToKnow('ORX'),
    ],
  });
