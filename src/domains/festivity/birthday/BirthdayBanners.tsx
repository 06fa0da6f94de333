import { useEffect } from 'react';
import { useMetrics } from '@/analytics/metrics';
import { useText } from '@/i18n/texts';
import { PopupContent } from '@/ui/popup/PopupContent';
import { usePopup } from '@/ui/popup/PopupProvider';
import type { Birthday } from '@/ui/theme/festivities';
import { useBirthday } from '../data/useBirthday';
import { BirthdayBanner } from './BirthdayBanner';

interface Props {
  birthdays: Birthday[];
  /**
   * Called after the banners were rendered, because the caller then shows the content below them.
   */
  onSettled?: () => void;
}

/**
 * Shows a banner for each guest who has a birthday today. Pressing it opens a popup that asks the
 * guest to turn on the phone’s sound. The popup’s button starts the game.
 */
export function BirthdayBanners({ birthdays, onSettled }: Props) {
  const text = useText();
  const { logEvent } = useMetrics();
  const { openPopup, closePopup } = usePopup();
  const { setCurrentBirthday, setBallooning } = useBirthday();

  useEffect(() => onSettled?.(), [onSettled]);

  const begin = (birthday: Birthday) => {
    setCurrentBirthday(birthday);
    setBallooning(true);
    closePopup();
  };
  const askForSound = (birthday: Birthday) => {
    logEvent('BirthdayCurrentStep', { step: 1, screen_name: 'SoundPopup' });
    openPopup({
      disableBackdropClose: true,
      component: (
        <PopupContent
          symbol="sound"
          title={text('app.festivities.birthday.popup.title')}
          text={text('app.festivities.birthday.popup.text')}
          ctaText={text('app.festivities.birthday.popup.ctaText')}
          onCTA={() => begin(birthday)}
          showClose
        />
      ),
    });
  };
  return birthdays.map((birthday, index) => (
    <BirthdayBanner key={index} birthday={birthday} onPress={() => askForSound(birthday)} />
  ));
}
