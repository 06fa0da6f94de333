/**
 * Exports parts of the map for other domains. `index.ts` doesn't export them, because the app would
 * then load the gesture library before its first screen.
 */
export { MapFailed } from './components/MapFailed';
export { MapLoader } from './components/MapLoader';
export { MarkerBase } from './components/MarkerBase';
export { MarkerButtons } from './components/MarkerButtons';
export { MarkerCallout } from './components/MarkerCallout';
export { SwipeableCalloutCard, TRANSITION_TIME } from './components/SwipeableCalloutCard';
export { useMapDrawing } from './data/mapDrawing';
export { useMapStyleUrl } from './data/mapStyle';
export { useMapView, useRestingView } from './data/mapView';
export {
  getBoundsFromMarkers,
  getLongitudeDeltaFromZoom,
  getMetersPerPixel,
  getSortedMarkersWithinRadius,
  MIN_SIZE,
  widen,
} from './rules/geometry';
export { findTapped, type MapMarker, sizesOf } from './rules/marker';
