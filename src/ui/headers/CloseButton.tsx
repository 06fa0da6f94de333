import { useText } from '@/i18n/texts';
import { RoundIconButton } from '../buttons/RoundIconButton';
import { DOUBLE_TAP_MS } from '../screen/DoubleTapGuard';

let isClosing = false;

function once(close: () => void) {
  if (isClosing) return;
  isClosing = true;
  setTimeout(() => {
    isClosing = false;
  }, DOUBLE_TAP_MS);
  close();
}

/**
 * Shows the close button of a screen. It ignores the second tap of a double tap, which would also
 * close the screen below.
 */
export function CloseButton({ onPress }: { onPress: () => void }) {
  const text = useText();
  return (
    <RoundIconButton
      icon="close"
      iconColor="black"
      testID="close"
      aria-label={text('app.general.close')}
      onPress={() => once(onPress)}
    />
  );
}
