export { MapFailed } from './components/MapFailed';
export { MapLoader } from './components/MapLoader';
export { MarkerBase } from './components/MarkerBase';
export { MarkerButtons } from './components/MarkerButtons';
export { MarkerCallout } from './components/MarkerCallout';
export { SwipeableCalloutCard, TRANSITION_TIME } from './components/SwipeableCalloutCard';
export { useDirections, useNavigateToAcco } from './data/directions';
export { externalNavigateToLocation } from './data/externalRoute';
export { useMapStyleUrl } from './data/mapStyle';
export { useMapView, useRestingView } from './data/mapView';
export { useMapDrawing } from './data/nextTry';
export { useOpenInteractiveMap, useOpenParkMap } from './data/openParkMap';
export { useMapScreens } from './routes';
export {
  getBoundsFromMarkers,
  getLongitudeDeltaFromZoom,
  getMetersPerPixel,
  getSortedMarkersWithinRadius,
  MIN_SIZE,
  widen,
} from './rules/geometry';
export { findTapped, type MapMarker, sizesOf } from './rules/marker';
