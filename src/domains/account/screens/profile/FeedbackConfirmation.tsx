import resort from '@/assets/images/orx/orx-feedback.jpg';
import pimmo from '@/assets/images/pimmo-feedback.jpg';
import { useText } from '@/i18n/texts';
import { ConfirmationScreen } from '@/ui/content/ConfirmationScreen';
import { useBrand } from '@/ui/theme/ThemeProvider';

export function FeedbackConfirmation() {
  const text = useText();
  const { brandSelect } = useBrand();
  return (
    <ConfirmationScreen
      title={text('app.feedback.confirmation.title')}
      text={text('app.feedback.confirmation.text')}
      localImage={brandSelect({ TVK: pimmo, ORX: resort })}
    />
  );
}
