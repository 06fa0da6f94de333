import { navigateAsync } from '@/core/navigation';
import { format, useText } from '@/i18n/texts';
import type { Place } from '@/platform/map';
import type { Facility } from '@/records/facilities';
import { getAccommodationType } from '@/records/rules/accommodationText';
import { useGetUnitTypes } from '@/records/unitTypes';
import type { IconName } from '@/ui/icons/CustomIcon';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { Palette } from '@/ui/theme/themes';
import type { MapMarker, MarkerButton } from '../rules/marker';
import { useNavigateToAcco } from './directions';
import type { MapTools } from './mapTools';
import { useMockedPlace, useOwnPlaces } from './ownPlaces';

/** Prefix of the marker ids of the guest's own accommodations. */
const MY_ACCO_ID = 'acco_mine';

const wasteColors = ['residual', 'paper', 'glass', 'plastic'] as const satisfies (keyof Palette)[];

/**
 * Returns all markers of a park's map: the guest's own accommodations, followed by the facilities.
 */
export function useGetMarkers({
  parkCode,
  facilities,
  tools,
}: {
  parkCode: string;
  facilities: Facility[];
  tools: MapTools;
}): MapMarker[] {
  const text = useText();
  const { colors } = useTheme();
  const own = useOwnPlaces({ parkCode });
  const mocked = useMockedPlace({ parkCode });
  const bookingReference = own[0]?.booking.bookingReference ?? undefined;
  const { data: unitTypes } = useGetUnitTypes({ parkCode });
  const { navigateToAcco } = useNavigateToAcco({ parkCode, bookingReference });

  const houses = own.map(({ booking, houseNumber, latitude, longitude }): MapMarker => {
    const isCamping = booking.unitTypeIndicator === 'CAMPING';
    const title = isCamping
      ? 'app.interactivemap.acco.yourCampingSpot'
      : 'app.interactivemap.acco.yourAccommodation';
    const unitType = unitTypes?.find(({ code }) => code === booking.accommodationCode);
    return {
      id: `${MY_ACCO_ID}-${houseNumber}`,
      latitude,
      longitude,
      markerMode: 'large',
      title: format(text(title), houseNumber ?? ''),
      subtitle: getAccommodationType(booking, unitType),
      image: unitType?.images?.[0],
      icon: isCamping ? 'camping' : 'accommodation',
      text: houseNumber ?? '',
      color: 'tertiary',
      includedInCategory: true,
      buttons: [
        {
          text: text('app.general.details'),
          type: 'primary',
          onPress: () =>
            void navigateAsync('Accommodation', {
              bookingReference: booking.bookingReference ?? undefined,
            }),
        },
        {
          text: text('app.acco.showRoute'),
          type: 'tertiary',
          icon: 'navigate',
          onPress: () => void navigateToAcco(),
        },
      ],
    };
  });

  const tests = mocked.map(
    ({ houseNumber, ...place }): MapMarker => ({
      ...place,
      id: `${MY_ACCO_ID}-${houseNumber}`,
      markerMode: 'large',
      title: `Mocked acco number${houseNumber}`,
      icon: 'accommodation',
      text: houseNumber ?? '',
      color: 'tertiary',
      includedInCategory: true,
    }),
  );

  const details = (facility: Facility): MarkerButton => ({
    text: text('app.general.details'),
    type: 'primary',
    onPress: () =>
      facility.id && facility.categories?.includes('foodAndDrink')
        ? void navigateAsync('FoodAndDrinksDetail', { id: facility.id, parkCode })
        : void navigateAsync('AtTheParkDetail', { facility, parkCode, category: 'onThePark' }),
  });
  // This button is only for developers, so its label isn't translated.
  const compass = (place: Place): MarkerButton => ({
    text: 'Route',
    type: 'primary',
    onPress: () => void navigateAsync('Compass', place),
  });
  const places = facilities.flatMap((facility): MapMarker[] => {
    const { id, name, latitude, longitude, media, mapMetaData } = facility;
    if (!latitude || !longitude || id === 'CUSTOM_CAMPINGSPOT') return [];
    // A facility that exists at several places has one record for each place. Only the first record
    // has a description.
    const first = facilities.find(each => each.id === id) ?? facility;
    const buttons = [
      ...(first.description ? [details(first)] : []),
      ...(tools.hasCompass ? [compass({ latitude, longitude })] : []),
    ];
    return [
      {
        id: `facility_${id}_${name}_${latitude}_${longitude}`,
        latitude,
        longitude,
        markerMode: 'scale',
        title: name ?? '',
        image: media ?? first.media,
        icon: (mapMetaData?.icon || 'extras') as IconName,
        facilityId: id ?? undefined,
        includedInCategory: false,
        ...(tools.showAssumptions && mapMetaData?.isAssumption && { color: 'secondary' as const }),
        buttons: buttons.length > 0 ? buttons : undefined,
        types: mapMetaData?.types?.map(label => ({
          color: colors[wasteColors.find(each => each === label) ?? 'black'],
          label: label ?? '',
        })),
      },
    ];
  });
  // Removes duplicates. The accommodation from the debug menu can be the guest's own accommodation,
  // which already has a marker.
  const others = tests.filter(test => houses.every(({ id }) => id !== test.id));
  return [...houses, ...others, ...places];
}
