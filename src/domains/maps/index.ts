export { useDirections, useNavigateToAcco } from './data/directions';
export { externalNavigateToLocation } from './data/externalRoute';
export { useOpenInteractiveMap, useOpenParkMap } from './data/openParkMap';
export { useMapScreens } from './routes';
