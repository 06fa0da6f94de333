/*
 * Builds the sights near two smaller parks from a small set of shared descriptions. `sights` holds
 * what is the same everywhere: the image, the categories, the texts and sometimes a ticket shop.
 * `smallerRegions` adds what differs per park, namely a name and coordinates, and `around` merges
 * the two and passes the result to `point` for the remaining defaults. The result has the same
 * shape as that of `region`, a list of sights by park code. The sights are rebuilt in each call,
 * but their texts and category lists remain the shared objects of `sights`, so treat those as
 * read-only.
 */
import { type PointOfInterest, point } from './region.ts';

/** Sights that the smaller parks share. Each park uses another name for them. */
const sights = {
  lake: {
    media: '/pictures/lake.jpg',
    categories: ['50', '20'],
    description: {
      nl: 'Huur een roeiboot en neem een thermoskan mee. Aan de overkant ligt een strandje waar bijna niemand komt.',
      de: 'Mieten Sie ein Ruderboot und nehmen Sie eine Thermoskanne mit. Am anderen Ufer liegt ein Strand, den kaum jemand kennt.',
      fr: 'Louez une barque et emportez une thermos. Sur l’autre rive vous attend une plage que presque personne ne connaît.',
      da: 'Lej en robåd, og tag termokanden med. På den anden side ligger en strand, som næsten ingen kender.',
      en: 'Rent a rowing boat and bring a flask. On the far side lies a beach that hardly anyone knows.',
    },
  },
  dunes: {
    media: '/pictures/dunes.jpg',
    categories: ['20', '50'],
    description: {
      nl: 'Een plankenpad van vijf kilometer door het stuifzand. Op je mooist een uur voor zonsondergang.',
      de: 'Fünf Kilometer Bohlenweg durch den Flugsand. Am schönsten eine Stunde vor Sonnenuntergang.',
      fr: 'Cinq kilomètres de sentier en planches à travers les dunes. Le plus beau moment : une heure avant le coucher du soleil.',
      da: 'Fem kilometer plankesti gennem klitterne. Smukkest en time før solnedgang.',
      en: 'Five kilometres of boardwalk through the drifting sand, at its best an hour before sunset.',
    },
  },
  harbour: {
    media: '/pictures/jetty.jpg',
    categories: ['90', '50'],
    description: {
      nl: 'Aan de steigers wordt gegeten, gevaren en op warme avonden gezongen.',
      de: 'An den Stegen wird gegessen, gesegelt und an warmen Abenden gesungen.',
      fr: 'Sur les pontons, on mange, on navigue et, les soirs d’été, on chante.',
      da: 'Ved broerne spiser, sejler og synger man på lune aftener.',
      en: 'People eat by the jetties, set sail from them, and on warm evenings they sing.',
    },
  },
  beach: {
    media: '/pictures/beach.jpg',
    categories: ['20', '80'],
    description: {
      nl: 'Breed, wit en ook in augustus nog rustig. Honden mogen mee, het hele jaar.',
      de: 'Breit, weiß und selbst im August ruhig. Hunde dürfen das ganze Jahr mit.',
      fr: 'Large, blanche et calme même en août. Les chiens y sont admis toute l’année.',
      da: 'Bred, hvid og rolig selv i august. Hunde må komme med hele året.',
      en: 'Wide, white and quiet even in August. Dogs are welcome all year.',
    },
  },
  heath: {
    media: '/pictures/heath.jpg',
    categories: ['20'],
    description: {
      nl: 'Paars in augustus, goud in oktober. Kom vroeg, dan lopen de reeën nog op het pad.',
      de: 'Im August violett, im Oktober golden. Kommen Sie früh, dann stehen die Rehe noch auf dem Weg.',
      fr: 'Violette en août, dorée en octobre. Venez tôt : les chevreuils sont encore sur le sentier.',
      da: 'Lilla i august, gylden i oktober. Kom tidligt, så går rådyrene stadig på stien.',
      en: 'Purple in August, gold in October. Come early, while the deer are still on the path.',
    },
  },
  playgarden: {
    media: '/pictures/playground.jpg',
    categories: ['10', '60'],
    ticketsWebsite: 'https://tickets.example.org/speeltuin',
    description: {
      nl: 'Glijbanen, schommels en een zandbak zo groot als een tennisbaan. Neem schone kleren mee.',
      de: 'Rutschen, Schaukeln und ein Sandkasten so groß wie ein Tennisplatz. Wechselkleidung nicht vergessen.',
      fr: 'Toboggans, balançoires et un bac à sable grand comme un court de tennis. Prévoyez des vêtements de rechange.',
      da: 'Rutsjebaner, gynger og en sandkasse så stor som en tennisbane. Husk skiftetøj.',
      en: 'Slides, swings and a sandpit as large as a tennis court. Bring a change of clothes.',
    },
  },
};

/**
 * Makes one sight per tuple. The name doubles as the street, and the position in the list, counted
 * from 1, as the street number: the first place in Noordkoog gets the id "Noordkoog-dunes" and the
 * address Koogduinen 1. Reordering places thus changes their addresses, but not their ids. A kind
 * of sight can appear once per city, since a second one would get the same id. The shared fields
 * are spread last and win over the ones above, so an `id`, `name` or `location` in `sights` would
 * replace the value given here.
 */
const around = (
  city: string,
  zipcode: string,
  places: [sight: keyof typeof sights, name: string, latitude: number, longitude: number][],
): PointOfInterest[] =>
  places.map(([sight, name, latitude, longitude], index) =>
    point({
      id: `${city}-${sight}`,
      name,
      address: { street: name, streetNumber: String(index + 1), zipcode, city },
      location: { latitude, longitude },
      ...sights[sight],
    }),
  );

/**
 * Returns the sights near the smaller parks, by park code. No sight has the same image as its park.
 */
export const smallerRegions = (): Record<string, PointOfInterest[]> => ({
  PKC: around('Noordkoog', '1861 BK', [
    ['dunes', 'Koogduinen', 52.702, 4.652],
    ['beach', 'Strand Zuid', 52.688, 4.631],
    ['playgarden', 'Speeltuin De Kikker', 52.731, 4.762],
  ]),
  PKG: around('Invermorrow', 'PH99 1AA', [
    ['lake', 'Loch Fern', 56.031, -4.052],
    ['heath', 'Fern Moor', 55.962, -3.941],
    ['harbour', 'Glenfern Pier', 56.071, -4.112],
  ]),
});
