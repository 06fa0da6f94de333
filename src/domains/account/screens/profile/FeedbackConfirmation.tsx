import resort from '@/app/assets/images/orx/orx-feedback.jpg';
import pimmo from '@/app/assets/images/pimmo-feedback.jpg';
import { ConfirmationScreen } from '@/app/components/content/ConfirmationScreen';
import { useBrand } from '@/app/components/theme/ThemeProvider';
import { useText } from '@/app/i18n/texts';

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
