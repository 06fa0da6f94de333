import { View } from 'react-native';
import { StickyBottomBar } from '@/app/components/bars/StickyBottomBar';
import { Button } from '@/app/components/buttons/Button';
import { SCREEN_CONTAINER_MAX_WIDTH } from '@/app/components/theme/scales';
import { useTheme } from '@/app/components/theme/ThemeProvider';
import { ParkHasOwnApp } from '../../components/ParkHasOwnApp';
import { useRebooking } from '../../data/useRebooking';

interface Props {
  parkCode?: string | null;
  hasOwnApp: boolean;
  /** With the height that the content above has to leave free. */
  onHeight: (height: number) => void;
}

/** The way on from a booking for which this app does nothing more. */
export function BookingBar({ parkCode, hasOwnApp, onHeight }: Props) {
  const { colors, space } = useTheme();
  const { label, rebook } = useRebooking(parkCode);
  return (
    <StickyBottomBar autoHeight style={{ justifyContent: 'center' }}>
      <View
        onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
        style={{ flex: 1, maxWidth: SCREEN_CONTAINER_MAX_WIDTH, padding: space.l }}
      >
        {hasOwnApp ? (
          <ParkHasOwnApp parkCode={parkCode} />
        ) : (
          <Button role="link" onPress={rebook} style={{ backgroundColor: colors.secondary }}>
            <Button.Text color="white">{label}</Button.Text>
            <Button.Icon name="exit-app" size="s" color="white" />
          </Button>
        )}
      </View>
    </StickyBottomBar>
  );
}
