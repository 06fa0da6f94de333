/*
 * Creates the facilities that several parks have in common: a reception and the entries of "Good
 * to know". Both kinds are ordinary Facility objects made with facility(), and the category tells
 * them apart. The id of the park goes in front of each id, so the same entry can exist in more
 * than one park without a clash. goodToKnow() gets its function for one park from factsOf(), which
 * can also be used alone to add a fact that only one park has. The texts are fixed, so each park
 * that uses them shows the same wording.
 */
import type { Origin } from '../../map/draw.ts';
import { type Facility, facility, openDaily } from '../park.ts';

/**
 * Takes one period, such as '08:00-20:00', and passes it to openDaily(), which makes fourteen
 * entries of it, one for each day. For the park PKB the id becomes 'PKB-reception'. The place is
 * spread after the id and before the other fields, so the name, the categories and the texts below
 * it win over fields with the same name in the place. A park that needs different texts, two
 * periods a day or data for the map has to write its own entry with facility(), as Heidehof does.
 */
export const reception = (park: string, hours: string, place: Origin): Facility =>
  facility({
    id: `${park}-reception`,
    ...place,
    name: { nl: 'Receptie', de: 'Rezeption', fr: 'Réception', da: 'Reception', en: 'Reception' },
    categories: ['contactAndInfo'],
    openingHours: openDaily(hours),
    media: '/pictures/reception.jpg',
    description: {
      nl: 'Kom gerust langs, ook voor een lekke band of een goede tip.',
      de: 'Kommen Sie gern vorbei, auch mit einem platten Reifen oder auf der Suche nach einem guten Tipp.',
      fr: 'Passez nous voir, même pour un pneu crevé ou une bonne adresse.',
      da: 'Kig endelig forbi, også med en flad cykel eller for at få et godt tip.',
      en: 'Do drop by, even with a flat tyre or in search of a good tip.',
    },
  });

/** Returns a function that creates entries for the list "Good to know" of a park. */
export const factsOf =
  (park: string) =>
  (id: string, own: Pick<Facility, 'name' | 'description'> & Partial<Facility>): Facility =>
    facility({ id: `${park}-${id}`, categories: ['goodToKnow'], ...own });

/** Returns the entries of the list "Good to know" that are the same in all parks of Tovema. */
export const goodToKnow = (park: string): Facility[] => {
  // Binds the park once, so that the entries below need just their own part of the id: 'wifi'
  // becomes 'PKA-wifi' for the park PKA. These parts must differ from each other, as nothing here
  // checks for duplicates. The own fields replace the default category instead of adding to it,
  // which is why the wifi entry repeats 'goodToKnow' next to 'wifi'; without it, the entry would
  // lose that category. The times in the arrival text, 15:00 for a house and 13:00 for a pitch,
  // are plain words and do not follow a setting. One text writes its quotation marks as HTML
  // entities.
  const fact = factsOf(park);
  return [
    fact('arrival', {
      name: {
        nl: 'Aankomst',
        de: 'Anreise',
        fr: 'Arrivée',
        da: 'Ankomst',
        en: 'Arrival',
      },
      description: {
        nl: 'Je huisje is klaar vanaf 15:00 uur, je kampeerplaats vanaf 13:00 uur. Eerder op het park? Kom gerust, het zwembad en het restaurant zijn al open voor je.',
        de: 'Ihr Ferienhaus ist ab 15:00 Uhr bereit, Ihr Stellplatz ab 13:00 Uhr. Sie sind früher da? Kommen Sie gern, Schwimmbad und Restaurant stehen Ihnen schon offen.',
        fr: 'Votre maison de vacances est prête à partir de 15:00, votre emplacement à partir de 13:00. Vous êtes en avance ? Venez, la piscine et le restaurant vous attendent déjà.',
        da: 'Dit feriehus er klar fra kl. 15.00 og din plads fra kl. 13.00. Er du her før? Kom endelig, svømmebadet og restauranten er allerede åbne for dig.',
        en: 'Your holiday home is ready from 15:00, your pitch from 13:00. Here earlier? Do come in, the pool and the restaurant are open to you already.',
      },
    }),
    fact('parking', {
      name: {
        nl: 'Parkeren bij je huisje',
        de: 'Parken am Ferienhaus',
        fr: 'Parking près de la maison',
        da: 'Parkering ved huset',
        en: 'Parking by your house',
      },
      description: {
        nl: 'Naast elk huisje past één auto. Voor een tweede is er plaats bij de receptie, gratis. Op de paden rijden we stapvoets.',
        de: 'Neben jedem Haus ist Platz für ein Auto. Ein zweites parkt kostenlos an der Rezeption. Auf den Wegen fahren wir Schritt.',
        fr: 'Chaque maison a une place pour une voiture. La deuxième se gare gratuitement à la réception. Sur les chemins, on roule au pas.',
        da: 'Der er plads til én bil ved hvert hus. Nummer to kan holde gratis ved receptionen. På stierne kører vi i gangtempo.',
        en: 'There is room for one car beside each house. A second one parks free of charge at reception. On the lanes we drive at walking pace.',
      },
    }),
    fact('wifi', {
      name: {
        nl: 'Wifi op het park',
        de: 'WLAN im Park',
        fr: 'Wifi sur le parc',
        da: 'Wi-Fi på parken',
        en: 'Wi-Fi on the park',
      },
      categories: ['goodToKnow', 'wifi'],
      description: {
        nl: 'Kies het netwerk &ldquo;Gast&rdquo; en open je browser. Je naam en boekingsnummer zijn genoeg. Het is gratis en werkt tot op je terras.',
        de: 'Wählen Sie das Netz „Gast“ und öffnen Sie den Browser. Ihr Name und Ihre Buchungsnummer genügen. Es ist kostenlos und reicht bis auf die Terrasse.',
        fr: 'Choisissez le réseau « Gast » et ouvrez votre navigateur. Votre nom et votre numéro de réservation suffisent. C’est gratuit, jusque sur la terrasse.',
        da: 'Vælg netværket »Gast«, og åbn din browser. Dit navn og bookingnummer er nok. Det er gratis og når helt ud på terrassen.',
        en: 'Choose the network ‘Gast’ and open your browser. Your name and booking number are all it takes. It is free and reaches out to your terrace.',
      },
    }),
    fact('waste', {
      name: {
        nl: 'Afval scheiden',
        de: 'Müll trennen',
        fr: 'Tri des déchets',
        da: 'Sortering af affald',
        en: 'Recycling your rubbish',
      },
      description: {
        nl: 'Glas, papier, plastic en restafval hebben elk een eigen bak bij het afvalpunt. In de keuken van je huisje liggen de zakken.',
        de: 'Glas, Papier, Plastik und Restmüll haben an der Abfallstelle je einen eigenen Behälter. Die Beutel liegen in Ihrer Küche.',
        fr: 'Le verre, le papier, le plastique et le reste ont chacun leur bac au point déchets. Les sacs se trouvent dans votre cuisine.',
        da: 'Glas, papir, plast og restaffald har hver sin beholder på affaldspladsen. Poserne ligger i dit køkken.',
        en: 'Glass, paper, plastic and the rest each have a bin at the waste point. You will find the bags in your kitchen.',
      },
    }),
    fact('pets', {
      name: {
        nl: 'Huisdieren',
        de: 'Haustiere',
        fr: 'Animaux',
        da: 'Kæledyr',
        en: 'Pets',
      },
      description: {
        nl: 'Je hond mag mee. Op het park houd je hem aan de lijn; achter de speeltuin ligt een veld waar hij mag rennen.',
        de: 'Ihr Hund ist willkommen. Im Park bleibt er an der Leine; hinter dem Spielplatz liegt eine Wiese, auf der er rennen darf.',
        fr: 'Votre chien est le bienvenu. Gardez-le en laisse sur le parc ; derrière l’aire de jeux, un pré lui permet de courir.',
        da: 'Din hund må komme med. På parken skal den være i snor; bag legepladsen ligger en mark, hvor den må løbe.',
        en: 'Your dog is welcome. Please keep it on a lead in the park; behind the playground there is a field where it may run.',
      },
    }),
    fact('charging', {
      name: {
        nl: 'Je auto opladen',
        de: 'Elektrisch laden',
        fr: 'Recharge de la voiture',
        da: 'Ladestation til bilen',
        en: 'Charging your car',
      },
      description: {
        nl: 'Bij de receptie staan zes laadpalen. Haal je auto weg zodra hij vol is, dan kan de volgende gast erbij.',
        de: 'An der Rezeption stehen sechs Ladesäulen. Fahren Sie Ihr Auto weg, sobald es voll ist, dann kommt der nächste Gast dran.',
        fr: 'Six bornes vous attendent à la réception. Déplacez votre voiture dès qu’elle est chargée, pour laisser la place au suivant.',
        da: 'Der står seks ladestandere ved receptionen. Flyt bilen, når den er ladet op, så den næste kan komme til.',
        en: 'There are six charging points at reception. Please move your car once it is full, so that the next guest can plug in.',
      },
    }),
  ];
};
