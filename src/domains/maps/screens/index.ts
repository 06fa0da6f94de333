import '@/ui/lateModules';

export { InteractiveMapWrapper } from './interactive/InteractiveMap';
export { MapTypePopup } from './MapTypePopup';
export { ParkMap } from './ParkMap';
