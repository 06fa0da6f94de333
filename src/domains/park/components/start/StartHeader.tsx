import type { SharedValue } from 'react-native-reanimated';
import orlimontStart from '@/assets/images/orx/start.jpg';
import tovemaStart from '@/assets/images/start.jpg';
import { formatDayWithoutTime, useToday } from '@/i18n/dates';
import { useText } from '@/i18n/texts';
import type { ParkListItem } from '@/records/parks';
import type { ReservationRecord } from '@/records/reservationRecord';
import type { StickyImageHeaderSize } from '@/ui/headers/imageHeaderMotion';
import { StickyImageHeader } from '@/ui/headers/StickyImageHeader';
import { useBadge } from '@/ui/images/useBadge';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';
import { useBrand, useTheme } from '@/ui/theme/ThemeProvider';
import { useHeaderEdges } from './headerEdges';

interface Props {
  size: StickyImageHeaderSize;
  scrollOffset: SharedValue<number>;
  reservation?: ReservationRecord | undefined;
  park?: Pick<ParkListItem, 'name' | 'images'> | undefined;
  hasOwnApp: boolean;
}

/**
 * Shows an image of the booked park with the dates of the stay. Without a booking, it shows an
 * image of the brand.
 */
export function StartHeader({ size, scrollOffset, reservation, park, hasOwnApp }: Props) {
  const { colors } = useTheme();
  useToday();
  const { brandSelect } = useBrand();
  const isDark = useSelectedAppearanceMode() === 'dark';
  const { space, top } = useHeaderEdges();
  const text = useText();
  const { arrivalDate, departureDate, status } = reservation ?? {};
  const dates =
    arrivalDate && departureDate
      ? `${formatDayWithoutTime(arrivalDate)} - ${formatDayWithoutTime(departureDate)}`
      : undefined;
  // The badge on the image shows that a booking is cancelled, instead of its dates.
  const isOff = status === 'CANCELLED';
  const { reactBadge, skiaBadge } = useBadge({
    text: isOff ? text('app.reservations.grouping.cancelled') : dates,
    borderRadius: 6,
    y: top + 10,
    scrollOffset,
    space,
  });
  const picture = reservation && park?.images?.[0];

  return (
    <StickyImageHeader
      scrollOffset={scrollOffset}
      size={size}
      title={park?.name ?? ''}
      titleOverImage={false}
      images={[picture || brandSelect({ TVK: tovemaStart, ORX: orlimontStart })]}
      withGradient
      close={false}
      pullBack
      accelerate={1.243}
      opacityThreshold={170}
      gradientToTrueBlack={hasOwnApp}
      pullBackBackgroundColor={hasOwnApp && !isDark ? colors.trueBlack : undefined}
      skiaBadge={dates && skiaBadge}
    >
      {dates && reactBadge}
    </StickyImageHeader>
  );
}
