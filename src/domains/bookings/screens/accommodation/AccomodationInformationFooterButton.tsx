import { useText } from '@/i18n/texts';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { PopupContent } from '@/ui/popup/PopupContent';
import { usePopup } from '@/ui/popup/PopupProvider';
import { Text } from '@/ui/text/Text';
import { spaceDefaults as space } from '@/ui/theme/scales';

/**
 * Text of the link, and title of the popup that it opens. The word isn't translated, because it is
 * the same in all languages.
 */
const DISCLAIMER = 'Disclaimer';

/**
 * Shows a link that opens a popup. The popup explains that the guest's accommodation can look
 * different from the images.
 */
export function AccomodationInformationFooterButton() {
  const text = useText();
  const { openPopup } = usePopup();
  const explain = () =>
    openPopup({
      key: 'accommodation-information',
      component: (
        <PopupContent
          symbol="info"
          title={DISCLAIMER}
          text={text('app.reservation.myAccommodation.disclaimer')}
          ctaText={text('app.general.understood')}
          ctaColor="tertiary"
          closeOnCTA
        />
      ),
    });
  return (
    <TovemaPressable
      onPress={explain}
      hitSlop={6}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        alignSelf: 'center',
        gap: space.s,
        minHeight: 32,
        marginTop: space.xl,
      }}
    >
      <CustomIcon name="information-circular" color="gray" />
      <Text color="gray">{DISCLAIMER}</Text>
    </TovemaPressable>
  );
}
