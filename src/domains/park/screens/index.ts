import '@/ui/lateModules';

export { DigitalFun } from '../components/DigitalFun';
export { ExtrasSlider } from '../components/ExtrasSlider';
export { ListPractical } from '../components/ListPractical';
export { OpeningHours } from '../components/OpeningHours';
export { PoiHighlights } from '../components/PoiHighlights';
export { PromotionList } from '../components/PromotionList';
export { AtThePark } from './AtThePark';
export { AtTheParkDetail } from './AtTheParkDetail';
export { ContactAndInfo } from './ContactAndInfo';
export { GuidesWrapper } from './GuidesWrapper';
export { InTheRegion } from './InTheRegion';
export { InTheRegionDetail } from './InTheRegionDetail';
export { InTheRegionEventDetail } from './InTheRegionEventDetail';
export { ParkScreen } from './ParkScreen';
export { ParksMapScreen } from './parksMap/ParksMapScreen';
export { StartBlocks } from './StartBlocks';
