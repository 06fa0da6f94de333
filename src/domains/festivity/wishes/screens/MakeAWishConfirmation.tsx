import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useMetrics } from '@/analytics/metrics';
import picture from '@/assets/images/wishes/makeAWish-confirmation.jpg';
import { useText } from '@/i18n/texts';
import { Button } from '@/ui/buttons/Button';
import { useGoBackHandler } from '@/ui/screen/useGoBackHandler';
import { TreePage } from '../components/TreePage';
import { useDonation } from '../data/donation';

export function MakeAWishConfirmation() {
  const text = useText();
  const navigation = useNavigation();
  const close = () => navigation.navigate('BottomTabs');
  const { logScreenView } = useMetrics();
  const { donate } = useDonation();
  useFocusEffect(useCallback(() => logScreenView('MakeAWishConfirmation'), [logScreenView]));

  // The back button opens the tabs instead of the previous screen, which only serves to make a new
  // wish.
  useGoBackHandler(() => {
    close();
    return true;
  });

  const thanks = text('app.festivities.christmas.wishingTree.confirmation.text');
  // First paragraph of the text. The other paragraphs ask for a donation, and are shown only if the
  // park has a web page for donations.
  const [news] = thanks.split('\n\n');

  return (
    <TreePage
      picture={picture}
      title={text('app.festivities.christmas.wishingTree.confirmation.title')}
      text={donate ? thanks : (news ?? '')}
    >
      {donate && (
        <Button onPress={donate} style={{ justifyContent: 'center' }}>
          <Button.Text>
            {text('app.festivities.christmas.wishingTree.confirmation.cta')}
          </Button.Text>
        </Button>
      )}
      <Button type="transparent" testID="close" onPress={close}>
        <Button.Text color="dark">
          {text(donate ? 'app.general.cancel' : 'app.general.close')}
        </Button.Text>
      </Button>
    </TreePage>
  );
}
