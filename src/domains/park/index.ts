export { useGetCountryItems } from './data/countries';
export { useGetExtras } from './data/extras';
export { useHoursToday, useOpeningHours } from './data/openingHours';
export { type PracticalItem, type PracticalItemId, usePracticalItems } from './data/practicalItems';
export { useGetPromoService } from './data/promoServices';
export { GuideProvider, type ReadGuide, useReadGuides } from './data/readGuides';
export { isMissing, useContentEvent } from './data/useContentEvent';
export {
  DigitalFun,
  ExtrasSlider,
  ListPractical,
  OpeningHours,
  ParkScreen,
  PoiHighlights,
  PromotionList,
  useParkScreens,
} from './routes';
export { getQuantityText } from './rules/extraQuantity';
export { getFacilitiesOf } from './rules/facilities';
export { Start } from './screens/Start';
