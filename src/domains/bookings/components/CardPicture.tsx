import { useState } from 'react';
import { View } from 'react-native';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { nightsUntil, useToday } from '@/i18n/dates';
import { useGetPark } from '@/records/park';
import { useListedPark } from '@/records/parks';
import type { ReservationRecord } from '@/records/reservationRecord';
import { TovemaImage } from '@/ui/images/TovemaImage';
import { TovemaSkiaImage } from '@/ui/images/TovemaSkiaImage';
import { usePictureGround } from '@/ui/images/usePictureGround';
import { FadeBetween } from '@/ui/motion/FadeBetween';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { Text } from '@/ui/text/Text';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';
import { gradient, legible } from '@/ui/theme/gradient';
import { spaceDefaults } from '@/ui/theme/scales';
import { useHasOwnApp } from '../data/ownApp';
import { formatStay } from '../rules/stayDates';
import type { BookingCardType } from './BookingCard';
import { FrostedSquare, NumberOfNightsBadge } from './NumberOfNightsBadge';

/** Height of the image on cards of past and cancelled bookings, in points. */
const LOW_PICTURE = 124;

const black = (alpha: number) => `rgba(0, 0, 0, ${alpha})`;

/**
 * Shows an image of the park with the dates of the booking. For an upcoming booking, it also shows
 * the number of nights until the arrival.
 */
export function CardPicture({
  leading,
  type,
}: {
  leading: ReservationRecord;
  type: BookingCardType;
}) {
  const backgroundColor = usePictureGround();
  useToday();
  const screen = useScreenSize();
  const { isTablet } = useDeviceInfo();
  const { appIcon, hasOwnApp } = useHasOwnApp(leading.parkCode);
  const { data: park } = useGetPark({ parkCodeOverride: leading.parkCode });
  const parkName = useListedPark({ parkCode: leading.parkCode })?.name;
  const isDark = useSelectedAppearanceMode() === 'dark';
  const widest = screen.width - spaceDefaults.xl;
  // The card's width depends on its column, so it is measured after the first rendering.
  const [width, setWidth] = useState(widest);
  const isAhead = type === 'Active' || type === 'Onboarding';
  const height = isAhead ? (widest * 9) / 16 / (isTablet ? 3 : 1) : LOW_PICTURE;
  const nights = isAhead ? nightsUntil(leading.arrivalDate ?? 0) : 0;
  const middle = (type === 'Active' ? 0 : 0.2) + (isDark ? 0.2 : 0);
  const color = isDark ? 'black' : 'white';

  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={{ height, backgroundColor }}
    >
      <TovemaSkiaImage
        remoteSource={park?.images?.[0]}
        size="l"
        width={width}
        height={height}
        badge={nights > 0 && <FrostedSquare pictureWidth={width} />}
      />
      <View
        style={{
          position: 'absolute',
          inset: 0,
          flexDirection: 'row',
          alignItems: 'flex-end',
          gap: spaceDefaults.m,
          padding: spaceDefaults.l,
          ...gradient(180, black(isDark ? 0.2 : 0), black(middle), black(0.8)),
        }}
      >
        {nights > 0 && <NumberOfNightsBadge numberOfNights={nights} />}
        <View style={{ flex: 1 }}>
          <Text color={color} style={legible}>
            {formatStay(leading)}
          </Text>
          <FadeBetween content={parkName}>
            <Text type="title" size="xl" bold color={color} numberOfLines={1} style={legible}>
              {parkName ?? ' '}
            </Text>
          </FadeBetween>
        </View>
        {hasOwnApp && (
          <TovemaImage localSource={appIcon} style={{ width: 48, height: 48, borderRadius: 8 }} />
        )}
      </View>
    </View>
  );
}
