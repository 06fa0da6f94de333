import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useAccommodationLabel } from '@/records/accommodationLabel';
import type { ReservationRecord } from '@/records/reservationRecord';
import { Button } from '@/ui/buttons/Button';
import { Column } from '@/ui/screen/Column';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { ColorKey } from '@/ui/theme/themes';

interface BodyProps {
  /** Booking that the sheet is about. */
  booking?: ReservationRecord;
  children: ReactNode;
}

/**
 * Adds the common margins to the content of a bottom sheet. Names the accommodation if the guest
 * could confuse it with another one.
 */
export function SheetBody({ booking, children }: BodyProps) {
  const { space } = useTheme();
  const house = useAccommodationLabel(booking);
  return (
    <Column style={{ paddingHorizontal: space.l, paddingTop: space.l }}>
      {house && (
        <Text bold center style={{ marginBottom: space.s }}>
          {house}
        </Text>
      )}
      {children}
    </Column>
  );
}

export function SheetIntro({ title, text }: { title?: string; text: string }) {
  const { space } = useTheme();
  return (
    <>
      {title && (
        <Text bold center style={{ marginBottom: space.s }}>
          {title}
        </Text>
      )}
      <Text color="dark" center style={{ lineHeight: 26, marginBottom: space.l }}>
        {text}
      </Text>
    </>
  );
}

interface SubmitProps {
  label: string;
  onPress: () => void;
  isBusy?: boolean;
  disabled?: boolean;
  color?: ColorKey;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

export function SubmitButton({
  label,
  isBusy = false,
  disabled = false,
  color = 'secondary',
  style,
  ...rest
}: SubmitProps) {
  const { colors } = useTheme();
  return (
    <Button
      {...rest}
      disabled={disabled || isBusy}
      aria-label={label}
      aria-busy={isBusy}
      style={[{ backgroundColor: colors[color] }, style]}
    >
      {isBusy ? (
        <Button.ActivityIndicator />
      ) : (
        <Button.Text color="white" style={{ lineHeight: 20 }}>
          {label}
        </Button.Text>
      )}
    </Button>
  );
}
