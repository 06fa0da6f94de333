import sunrise from '@/app/assets/images/orx-zonsopkomst.webp';
import confetti from '@/app/assets/images/pimmo-confetti.webp';
import { TovemaImage } from '@/app/components/images/TovemaImage';
import { useBottomSheet } from '@/app/components/sheet/BottomSheetProvider';
import { Text } from '@/app/components/text/Text';
import { useBrand, useTheme } from '@/app/components/theme/ThemeProvider';
import { useText } from '@/app/i18n/texts';
import { SheetBody, SubmitButton } from './SheetParts';

const circle = { width: 200, height: 200, borderRadius: 100 };

/** Shown in the sheet's place when the guests are done. */
export function CleaningThanks() {
  const { space } = useTheme();
  const { brandSelect } = useBrand();
  const text = useText();
  const { closeBottomSheet } = useBottomSheet();
  return (
    <SheetBody>
      <TovemaImage
        localSource={brandSelect({ TVK: confetti, ORX: sunrise })}
        containerStyle={{ ...circle, alignSelf: 'center', overflow: 'hidden' }}
        style={circle}
      />
      <Text
        type="title"
        size="xl"
        bold
        center
        style={{ marginTop: space.l, marginBottom: space.m }}
      >
        {text('app.reservation.digitalCleaning.thankYou')}
      </Text>
      <Text color="dark" center>
        {text('app.reservation.digitalCleaning.thankYouText')}
      </Text>
      <Text color="dark" italic center style={{ marginVertical: space.xl }}>
        {text('app.reservation.digitalCleaning.noWorries')}
      </Text>
      <SubmitButton label={text('app.general.close')} color="tertiary" onPress={closeBottomSheet} />
    </SheetBody>
  );
}
