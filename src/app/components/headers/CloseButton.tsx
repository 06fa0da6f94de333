import { useText } from '@/app/i18n/texts';
import { RoundIconButton } from '../buttons/RoundIconButton';

/** Milliseconds in which a second tap is still meant for the page that the first one has closed. */
const DOUBLE_TAP = 400;
let isClosing = false;

function once(close: () => void) {
  if (isClosing) return;
  isClosing = true;
  setTimeout(() => {
    isClosing = false;
  }, DOUBLE_TAP);
  close();
}

/** Stands in the same place on every page: two quick taps must not close two of them. */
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
