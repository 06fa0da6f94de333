import { useText } from '@/app/i18n/texts';
import { RoundIconButton } from '../buttons/RoundIconButton';

export function CloseButton({ onPress }: { onPress: () => void }) {
  const text = useText();
  return (
    <RoundIconButton
      icon="close"
      iconColor="black"
      testID="close"
      aria-label={text('app.general.close')}
      onPress={onPress}
    />
  );
}
