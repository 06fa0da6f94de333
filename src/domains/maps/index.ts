export { MapProvider, type MapType, useMapState } from './data/mapState';
export { useMapScreens } from './routes';
