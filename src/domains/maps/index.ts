export { useDirections, useNavigateToAcco } from './data/directions';
export { externalNavigateToLocation } from './data/externalRoute';
export { MapProvider, type MapType, useMapState } from './data/mapState';
export { useOpenInteractiveMap, useOpenParkMap } from './data/openParkMap';
export { useMapScreens } from './routes';
