import type { UseQueryResult } from '@tanstack/react-query';
import { useGetFacilities } from '@/records/facilities';
import { useGetPark } from '@/records/park';
import { useListedPark } from '@/records/parks';
import { useGetReservations } from '@/records/reservations';
import { getParkRegion } from '../rules/geometry';
import { useGetMapMetaData } from './mapMetaData';
import type { MapTools } from './mapTools';
import { useGetMarkers } from './markers';
import { useGetUnits } from './units';

const NO_THRESHOLDS = {
  unitsVisibleSmall: 16,
  unitsVisibleLarge: 16,
  scaleMarkersBasedOnProximity: 16,
};

/**
 * Returns whether a query is in its first attempt. The map waits for this attempt, but not for
 * later ones.
 */
const isAwaited = ({ isLoading, failureCount }: UseQueryResult<unknown>) =>
  isLoading && failureCount === 0;

/**
 * Returns the data for a park's map, with `thresholds`, the zoom levels at which markers appear or
 * grow. Until the data is loaded, the lists are empty, `categories` is null and `thresholds` has
 * default values.
 */
export function useParkOnMap({ parkCode, tools }: { parkCode: string; tools: MapTools }) {
  const all = useGetFacilities({ parkCodeOverride: parkCode });
  const park = useGetPark({ parkCodeOverride: parkCode });
  const listed = useListedPark({ parkCode });
  const metaData = useGetMapMetaData({ parkCodeOverride: parkCode });
  const units = useGetUnits({ parkCode });
  const reservations = useGetReservations();

  const facilities = (all.data ?? []).filter(
    ({ categories, latitude, longitude }) => categories?.includes('map') && latitude && longitude,
  );
  const markers = useGetMarkers({ parkCode, facilities, tools });

  const centre = park.data ?? listed;
  const places = facilities.map(({ latitude, longitude }) => ({
    latitude: latitude ?? 0,
    longitude: longitude ?? 0,
  }));
  const region = getParkRegion(places, {
    latitude: centre?.latitude ?? 0,
    longitude: centre?.longitude ?? 0,
  });

  const stay = reservations.data?.activeBookings.flatMap(booking =>
    'parkCode' in booking && booking.parkCode === parkCode ? [booking] : [],
  )[0];
  const zooms = metaData.data?.zoomThresholds;
  return {
    facilities,
    markers,
    region,
    stay,
    bookingStatus: !stay
      ? 'no booking'
      : stay.status === 'ARRIVED'
        ? 'active booking'
        : 'future booking',
    categories: metaData.data?.categories ?? null,
    thresholds: {
      unitsVisibleSmall: zooms?.unitsVisibleSmall ?? NO_THRESHOLDS.unitsVisibleSmall,
      unitsVisibleLarge: zooms?.unitsVisibleLarge ?? NO_THRESHOLDS.unitsVisibleLarge,
      scaleMarkersBasedOnProximity:
        zooms?.scaleMarkersBasedOnProximity ?? NO_THRESHOLDS.scaleMarkersBasedOnProximity,
    },
    units: (units.data ?? []).flatMap(({ houseNumber, lat, lon, unitTypeIndicator }) =>
      lat && lon
        ? [
            {
              id: `${houseNumber}${unitTypeIndicator}`,
              text: String(houseNumber),
              latitude: lat,
              longitude: lon,
            },
          ]
        : [],
    ),
    isLoading: [all, park, metaData, reservations].some(isAwaited),
    /**
     * True if the facilities can't be loaded. Other missing data doesn't count, because the map is
     * useful without it.
     */
    hasFailed: all.isError && !all.data,
    refetch: () => void Promise.all([all, park, metaData, units].map(query => query.refetch())),
  };
}
