import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { Platform } from 'react-native';
import { useMetrics } from '@/analytics/metrics';
import detail from '@/assets/images/wishes/wishingTree-detail.jpg';
import { useText } from '@/i18n/texts';
import { Button } from '@/ui/buttons/Button';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { BottomSheetProvider, useSheetOpener } from '@/ui/sheet/BottomSheetProvider';
import { TreePage } from '../components/TreePage';
import { MakeAWish } from './MakeAWish';

/** Shows the wishing tree. Its own provider lets the bottom sheet open above this screen. */
export const WishingTree = () => (
  <BottomSheetProvider>
    <Invitation />
  </BottomSheetProvider>
);

/** Explains the wishing tree, with a button that opens the form for a wish. */
function Invitation() {
  const text = useText();
  const { goBack } = useNavigation();
  const openBottomSheet = useSheetOpener();
  const { logEvent, logScreenView } = useMetrics();
  useEffect(() => logEvent('FestivityWishBegin', { festivityName: 'Christmas' }), [logEvent]);
  useFocusEffect(useCallback(() => logScreenView('WishingTree'), [logScreenView]));

  const leave = () => {
    logEvent('FestivityWishCancel', { festivity_name: 'Christmas' });
    goBack();
  };
  const write = () =>
    openBottomSheet({
      key: 'make-a-wish',
      title: text('app.festivities.christmas.wishingTree.makeAWish.title'),
      backgroundColor: 'canvas',
      keyboardShouldPersistTaps: 'always',
      overScrollMode: Platform.OS === 'android' ? 'never' : 'auto',
      component: MakeAWish,
    });

  return (
    <>
      <StickyHeader transparent showClose onClose={leave} />
      <TreePage
        picture={detail}
        title={text('app.festivities.christmas.wishingTree.title')}
        text={text('app.festivities.christmas.wishingTree.text')}
      >
        <Button testID="make-a-wish" onPress={write}>
          <Button.Text style={{ flex: 1 }}>
            {text('app.festivities.christmas.wishingTree.cta')}
          </Button.Text>
        </Button>
        <Button type="transparent" onPress={leave}>
          <Button.Text color="dark">{text('app.general.cancel')}</Button.Text>
        </Button>
      </TreePage>
    </>
  );
}
