import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { type PressableHandle, TovemaPressable } from '@/app/components/buttons/TovemaPressable';
import { Shadow } from '@/app/components/effects/Shadow';
import { CustomIcon } from '@/app/components/icons/CustomIcon';
import { TovemaSkiaImage } from '@/app/components/images/TovemaSkiaImage';
import { ease } from '@/app/components/motion/animations';
import { useScreenSize } from '@/app/components/screen/useScreenSize';
import { Text } from '@/app/components/text/Text';
import { useSelectedAppearanceMode } from '@/app/components/theme/appearance';
import { gradient } from '@/app/components/theme/gradient';
import { BASELINE_INSET, spaceDefaults } from '@/app/components/theme/scales';
import { useBrand, useTheme } from '@/app/components/theme/ThemeProvider';
import { useDeviceInfo } from '@/app/core/useDeviceInfo';
import { nightsUntil } from '@/app/i18n/dates';
import { useText } from '@/app/i18n/texts';
import { links } from '@/platform/links';
import { useHasOwnApp } from '../data/ownApp';
import { useGetPark } from '../data/parks';
import type { ReservationRecord } from '../data/records';
import { useGetReservation } from '../data/reservation';
import { getRebookUrl } from '../rules/rebookUrl';
import type { BookingEntry } from '../rules/reservationSets';
import { formatStay } from '../rules/stayDates';
import { BookingCardAccommodation } from './BookingCardAccommodation';
import { FrostedSquare, NumberOfNightsBadge } from './NumberOfNightsBadge';

export type BookingCardType = 'Active' | 'Past' | 'Cancelled' | 'Onboarding';

interface Props {
  /** Accommodations that were booked together; the first one leads. */
  reservations: BookingEntry[];
  type: BookingCardType;
  /** Takes the first of them as it stands instead of asking for it. */
  useMock?: boolean;
}

/** Milliseconds between the hints of two lines. */
const HINT_INTERVAL = 100;

export function BookingCard({ reservations, type, useMock = false }: Props) {
  const { colors } = useTheme();
  const { navigate } = useNavigation();
  const [first] = reservations;
  const { data } = useGetReservation({ bookingReference: first?.bookingReference });
  const leading: ReservationRecord | undefined = useMock ? first : data;
  const { hasOwnApp } = useHasOwnApp(leading?.parkCode);
  const lines = useRef<(PressableHandle | null)[]>([]);
  if (!leading?.parkCode) return null;

  const { bookingReference, parkCode } = leading;
  const isGroup = reservations.length > 1;
  const isPast = type === 'Past';
  const hintAllLines = () => {
    for (const index of reservations.keys()) {
      setTimeout(() => lines.current[index]?.hint(), index * HINT_INTERVAL);
    }
  };

  return (
    <View style={{ marginHorizontal: -BASELINE_INSET, marginBottom: spaceDefaults.l }}>
      <Shadow>
        <TovemaPressable
          testID="booking-card"
          // A group's lines are pressed one by one.
          disabled={isGroup}
          role={isGroup ? 'group' : 'button'}
          onPress={() => bookingReference && navigate('Reservation', { bookingReference })}
          style={{
            overflow: 'hidden',
            backgroundColor: colors.white,
            borderTopLeftRadius: 12,
            borderTopRightRadius: 12,
            borderBottomLeftRadius: isPast ? 0 : 12,
            borderBottomRightRadius: isPast ? 0 : 12,
          }}
        >
          <CardPicture leading={leading} type={type} onPress={isGroup ? hintAllLines : undefined} />
          {reservations.map((member, index) => (
            <View key={member.bookingReference}>
              {index > 0 && <View style={{ height: 1, backgroundColor: colors.light }} />}
              <BookingCardAccommodation
                ref={line => {
                  lines.current[index] = line;
                }}
                total={reservations.length}
                bookingReference={member.bookingReference}
                parkCode={('parkCode' in member && member.parkCode) || parkCode}
                accommodationCode={
                  ('accommodationCode' in member && member.accommodationCode) ||
                  leading.accommodationCode
                }
                unitCode={'unitCode' in member ? member.unitCode : undefined}
                isMetaReservation={leading.type === 'META'}
                hasOwnApp={hasOwnApp}
                isCancelled={type === 'Cancelled'}
                isPast={isPast}
                isOnboarding={type === 'Onboarding'}
              />
            </View>
          ))}
        </TovemaPressable>
        {isPast && <RebookLink parkCode={parkCode} />}
      </Shadow>
    </View>
  );
}

const black = (alpha: number) => `rgba(0, 0, 0, ${alpha})`;

interface PictureProps {
  leading: ReservationRecord;
  type: BookingCardType;
  onPress?: () => void;
}

function CardPicture({ leading, type, onPress }: PictureProps) {
  const { width: screenWidth } = useScreenSize();
  const { isTablet } = useDeviceInfo();
  const { appIcon, hasOwnApp } = useHasOwnApp(leading.parkCode);
  const { data: park } = useGetPark({ parkCodeOverride: leading.parkCode });
  const isDark = useSelectedAppearanceMode() === 'dark';
  const isCurrent = type === 'Active' || type === 'Onboarding';
  const color = isDark ? 'black' : 'white';
  const width = screenWidth - spaceDefaults.xl;
  const height = (isCurrent ? (width * 9) / 16 : 124) / (isTablet ? 3 : 1);
  const nights = isCurrent ? nightsUntil(leading.arrivalDate ?? 0) : 0;
  const middle = (type === 'Active' ? 0 : 0.2) + (isDark ? 0.2 : 0);

  const picture = (
    <>
      <TovemaSkiaImage
        remoteSource={park?.images?.[0]}
        size="l"
        width={width}
        height={height}
        badge={nights > 0 && <FrostedSquare />}
      />
      <View
        style={{
          position: 'absolute',
          inset: 0,
          ...gradient(180, black(isDark ? 0.2 : 0), black(middle), black(0.8)),
        }}
      />
      {nights > 0 && <NumberOfNightsBadge numberOfNights={nights} />}
      <View
        style={{
          position: 'absolute',
          inset: spaceDefaults.l,
          top: undefined,
          flexDirection: 'row',
          alignItems: 'flex-end',
          justifyContent: 'space-between',
        }}
      >
        <View style={{ flex: 1 }}>
          <Text color={color}>{formatStay(leading)}</Text>
          <Animated.View
            key={park?.name}
            entering={FadeIn.duration(240).easing(ease)}
            exiting={FadeOut.duration(200)}
          >
            <Text type="title" size="xl" bold color={color} numberOfLines={1}>
              {park?.name ?? ' '}
            </Text>
          </Animated.View>
        </View>
        {hasOwnApp && appIcon}
      </View>
    </>
  );
  return onPress ? (
    <TovemaPressable onPress={onPress} activeOpacity={1} style={{ height }}>
      {picture}
    </TovemaPressable>
  ) : (
    <View style={{ height }}>{picture}</View>
  );
}

function RebookLink({ parkCode }: { parkCode: string }) {
  const text = useText();
  const { brand } = useBrand();
  const { colors } = useTheme();
  const isOrlimont = parkCode === 'ORX';
  return (
    <TovemaPressable
      role="link"
      onPress={() => void links.open(getRebookUrl(text, brand, parkCode))}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        gap: spaceDefaults.s,
        minHeight: 44,
        marginTop: 1,
        backgroundColor: colors.white,
        borderBottomLeftRadius: 8,
        borderBottomRightRadius: 8,
      }}
    >
      <Text color="tertiary" bold>
        {text(
          isOrlimont ? 'app.reservation.past.bookAgainORX' : 'app.reservation.past.bookAgainTVK',
        )}
      </Text>
      <CustomIcon name="exit-app" color="tertiary" />
    </TovemaPressable>
  );
}
