export { MapFailed } from './components/MapFailed';
export { MapLoader } from './components/MapLoader';
export { Marker } from './components/Marker';
export { MarkerCallout } from './components/MarkerCallout';
export { SwipeableCard, TRANSITION_TIME } from './components/SwipeableCard';
export { useDirections, useNavigateToAcco } from './data/directions';
export { externalNavigateToLocation } from './data/externalRoute';
export { MapProvider, type MapType, useMapState } from './data/mapState';
export { useMapStyleUrl } from './data/mapStyle';
export { useMapView } from './data/mapView';
export { useNextTry } from './data/nextTry';
export { useOpenInteractiveMap, useOpenParkMap } from './data/openParkMap';
export { useMapScreens } from './routes';
export {
  calcLongitudeDelta,
  getBoundsFromMarkers,
  getMetersPerPixel,
  getSortedMarkersWithinRadius,
  MIN_SIZE,
  widen,
} from './rules/geometry';
export { findTapped, type MapMarker, sizesOf } from './rules/marker';
