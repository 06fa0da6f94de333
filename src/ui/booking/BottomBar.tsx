import { View } from 'react-native';
import { useText } from '@/i18n/texts';
import { ActionBar } from '../bars/ActionBar';
import { Button } from '../buttons/Button';
import { useTheme } from '../theme/ThemeProvider';

interface Props {
  step?: string;
  onPrevious?: () => void;
  onNext?: () => void;
  canGoOn: boolean;
  onSubmit?: () => void;
  submitLabel: string;
  isBusy: boolean;
}

/** Shows the buttons below a step of a reservation form: previous, next or submit. */
export function BottomBar({
  step,
  onPrevious,
  onNext,
  canGoOn,
  onSubmit,
  submitLabel,
  isBusy,
}: Props) {
  const text = useText();
  const { colors, space } = useTheme();
  return (
    <ActionBar sticksToKeyboard page={step}>
      <View style={{ flexDirection: 'row', gap: space.m }}>
        {onPrevious && (
          <Button
            testID="previous-button"
            onPress={onPrevious}
            style={{
              flex: 1,
              borderWidth: 1,
              borderColor: colors.light,
              backgroundColor: colors.white,
            }}
          >
            <Button.Text color="tertiary">{text('app.general.previous')}</Button.Text>
          </Button>
        )}
        {onNext && (
          <Button testID="next-button" disabled={!canGoOn} onPress={onNext} style={{ flex: 1 }}>
            <Button.Text>{text('app.general.next')}</Button.Text>
          </Button>
        )}
        {onSubmit && (
          <Button
            testID="submit-button"
            aria-busy={isBusy}
            onPress={onSubmit}
            style={{ flex: 1, backgroundColor: colors.secondary }}
          >
            {isBusy ? (
              <Button.ActivityIndicator />
            ) : (
              <Button.Text color="white">{submitLabel}</Button.Text>
            )}
          </Button>
        )}
      </View>
    </ActionBar>
  );
}
