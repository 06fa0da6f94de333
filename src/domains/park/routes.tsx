import { screenGroup } from '@/core/screenGroup';
import type { Facility } from '@/records/facilities';
import { part } from './lazy';

/**
 * Category of a park's facilities. "goodToKnow" contains information about waste, pets, parking and
 * so on.
 */
type ParkCategory = 'onThePark' | 'goodToKnow';

declare module '@/core/routes' {
  interface Routes {
    ParksMap: undefined;
    /** The contact details of a park's reception. */
    ContactAndInfo: { parkCode: string };
    /** The default category is "onThePark". */
    AtThePark: { category?: ParkCategory; parkCode: string };
    AtTheParkDetail: { facility: Facility; category?: ParkCategory; parkCode: string };
    InTheRegion: { parkCode: string };
    InTheRegionDetail: {
      id: string;
      parkCode: string;
      /** Position of the pressed card in its row, starting with 1. It is logged for analytics. */
      position?: number;
      parkName?: string;
    };
    InTheRegionEventDetail: { id: string; parkCode: string };
    /** `id` is the guide that opens first. */
    Guides: { id: string; bookingReference?: string };
  }
}

export const ExtrasSlider = part('ExtrasSlider');
export const ListPractical = part('ListPractical');
export const ParkScreen = part('ParkScreen');
export const OpeningHours = part('OpeningHours');
export const PromotionList = part('PromotionList');
export const DigitalFun = part('DigitalFun');
export const PoiHighlights = part('PoiHighlights');

export const useParkScreens = screenGroup({
  ParksMap: part('ParksMapScreen'),
  AtThePark: part('AtThePark'),
  AtTheParkDetail: part('AtTheParkDetail'),
  ContactAndInfo: part('ContactAndInfo'),
  InTheRegion: part('InTheRegion'),
  InTheRegionDetail: part('InTheRegionDetail'),
  InTheRegionEventDetail: part('InTheRegionEventDetail'),
  Guides: part('GuidesWrapper'),
});
