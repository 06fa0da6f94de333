import { screenGroup } from '@/core/screenGroup';
import type { Facility } from '@/records/facilities';
import { part } from './lazy';

/** Facilities, or what is good to know of waste, pets, parking. */
type ParkCategory = 'onThePark' | 'goodToKnow';

declare module '@/core/routes' {
  interface Routes {
    ParksMap: undefined;
    /** How to reach a park's reception. */
    ContactAndInfo: { parkCode: string };
    /** Without a category the facilities. */
    AtThePark: { category?: ParkCategory; parkCode: string };
    AtTheParkDetail: { facility: Facility; category?: ParkCategory; parkCode: string };
    InTheRegion: { parkCode: string };
    InTheRegionDetail: {
      id: string;
      parkCode: string;
      /** Among the highlights that led here, from 1 on. */
      position?: number;
      parkName?: string;
    };
    InTheRegionEventDetail: { id: string; parkCode: string };
    /** Opens at this guide. */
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
