export { useAccommodationCodeText } from './data/accommodationText';
export { useGetCountryItems } from './data/countries';
export { useGetExtras } from './data/extras';
export { useOpeningHours } from './data/openingHours';
export { type PracticalItem, type PracticalItemId, usePracticalItems } from './data/practicalItems';
export { useGetPromoService } from './data/promoServices';
export { GuideProvider, type ReadGuide, useReadGuides } from './data/readGuides';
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
export { Start } from './screens/Start';
