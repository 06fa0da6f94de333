export { InteractiveMapWrapper } from './calm';
export { MapTypePopup } from './MapTypePopup';
export { ParkMap } from './ParkMap';
