export { MapProvider, type MapType, useMapState } from './data/mapState';
export { InteractiveMapWrapper } from './screens';
