export { useGetAccommodationGeoWithoutCache } from './data/accommodationPosition';
export { externalNavigateToLocation } from './data/externalRoute';
export { MapProvider, type MapType, useMapState } from './data/mapState';
export { useMapScreens } from './routes';
