import { originOf } from '@/core/addresses';
import { web } from '@/core/web';
import { setting } from '@/platform/build';
import type { ServerGuide, ServerGuideSlide } from '../data/guides';

/** Returns the URL of an image on the park service's host. */
const picture = (name: string) => `${originOf(setting('PARK_API_URL'))}/pictures/${name}.jpg`;

const slide = (id: string, own: Partial<ServerGuideSlide>): ServerGuideSlide => ({
  id,
  superTitle: '',
  title: '',
  image: null,
  text: '',
  link: null,
  ...own,
});

/** Guides that demo builds show. They are the same for every booking. */
export const dummyGuides: ServerGuide[] = [
  {
    id: 'camping-checkin',
    superTitle: 'Stappenplan',
    title: 'Inchecken op je *kampeerplaats*',
    image: picture('camping'),
    sortOrder: 0,
    unitTypes: null,
    fromArrivalDay: '-10',
    fromDepartureDay: '4',
    isRelatedToBooking: true,
    slides: [
      slide('camping-checkin-1', {
        superTitle: 'Stap 1',
        title: 'Rijd *meteen* naar je plaats',
        image: picture('caravan'),
        text: 'Vanaf 13:00 uur is je kampeerplaats vrij. De slagboom herkent je kenteken. Check in met de app zodra je er staat.',
      }),
    ],
  },
  {
    id: 'region-tips',
    superTitle: 'Tips',
    title: 'Eropuit in *de omgeving*',
    image: picture('heath'),
    sortOrder: 1,
    unitTypes: null,
    fromArrivalDay: null,
    fromDepartureDay: null,
    isRelatedToBooking: false,
    slides: [
      slide('region-tips-1', {
        title: 'Wandel over *de heide*',
        image: picture('heath'),
        text: 'De gele route begint achter de receptie en duurt een uur. Vroeg in de ochtend zie je de meeste reeën.',
      }),
      slide('region-tips-2', {
        title: 'Pak *de fiets*',
        image: picture('bicycles'),
        text: 'Bij de receptie huur je fietsen in alle maten. Op onze website staan de mooiste routes.',
        link: { url: web.tovema, text: 'Bekijk de routes' },
      }),
    ],
  },
  {
    id: 'checkout-support',
    superTitle: 'Stappenplan',
    title: 'Zo laat je je *huisje* achter',
    image: picture('living'),
    sortOrder: 2,
    unitTypes: null,
    fromArrivalDay: '-8',
    fromDepartureDay: '1',
    isRelatedToBooking: true,
    slides: [
      slide('checkout-support-1', {
        superTitle: 'Stap 1',
        title: 'Ruim het huisje *op*',
        image: picture('living'),
        text: 'Haal de bedden af en leg het linnengoed bij de voordeur. Zet de vaatwasser aan en laat hem gerust draaien. Breng het afval naar het afvalpunt: glas, papier en restafval hebben elk een eigen bak.<br/><br/>Veeg de vloer, zet de meubels terug en doe de ramen dicht. Zet de verwarming op 15 graden en de koelkast op de laagste stand.<br/><br/>Kijk nog eens onder de bedden en in de kasten. Daar vinden we de meeste knuffels, opladers en zwemspullen terug.<br/><br/>Is er iets kapotgegaan? Meld het in de app, dan is het voor de volgende gasten weer in orde.',
      }),
      slide('checkout-support-2', {
        superTitle: 'Stap 2',
        title: 'Check *uit* met de app',
        image: picture('dusk'),
        text: 'Trek de deur achter je dicht en check uit op het tabblad Start. Goede reis, en tot ziens!',
      }),
    ],
  },
];
