import { type RouteProp, useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type Animated from 'react-native-reanimated';
import { useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import { useMetrics } from '@/analytics/metrics';
import confirmation from '@/assets/images/wishes/makeAWish-confirmation.jpg';
import result from '@/assets/images/wishes/wishingTree-banner-result.jpg';
import type { RootRoutes } from '@/core/routes';
import { format, useText } from '@/i18n/texts';
import { ActionBar } from '@/ui/bars/ActionBar';
import { Button } from '@/ui/buttons/Button';
import { StickyImageHeader } from '@/ui/headers/StickyImageHeader';
import { useStickyImageHeaderDimensions } from '@/ui/headers/useStickyImageHeaderDimensions';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { Snow } from '../../parts';
import { WishCard } from '../components/WishCard';
import { useDonation } from '../data/donation';
import { useLateSurvey } from '../data/survey';
import { useGetWish } from '../data/wish';
import { answerTo, stateOf } from '../rules/news';

/** Height of the part of the card that covers the image, in points. */
const OVERLAP = 120;

/** Shows the guest's wish and the reply to it. */
export function MakeAWishResult({ route }: { route: RouteProp<RootRoutes, 'MakeAWishResult'> }) {
  const text = useText();
  const { colors, space } = useTheme();
  const { data: wish } = useGetWish();
  const { page, donate } = useDonation();
  const { logScreenView } = useMetrics();
  const { EXPANDED_HEADER_HEIGHT } = useStickyImageHeaderDimensions('m');
  const scrollRef = useAnimatedRef<Animated.ScrollView>();
  const scrollOffset = useScrollOffset(scrollRef);
  const isPending = stateOf(wish) === 'pending';

  const answer = answerTo(wish);
  const askLater = useLateSurvey('wishing_tree_response_leave');
  useFocusEffect(useCallback(() => logScreenView('MakeAWishResult'), [logScreenView]));
  useFocusEffect(useCallback(() => (answer ? askLater : undefined), [answer, askLater]));

  return (
    <ScreenContainer>
      <StickyImageHeader
        scrollOffset={scrollOffset}
        title={text('app.festivities.christmas.wishingTree.confirmation.header')}
        titleColorOverride="black"
        images={[isPending ? confirmation : result]}
        pullBack
        pullBackBackgroundColor={colors.canvas}
        accelerate={3.7}
        opacityThreshold={120}
        withGradient={false}
      />
      <ScreenScrollContainer
        animated
        testID="start-scroll"
        topPadding={false}
        forceBottomInset
        scrollRef={scrollRef}
        contentContainerStyle={{ paddingTop: EXPANDED_HEADER_HEIGHT + space.xxl }}
      >
        <WishCard
          isPending={isPending}
          mock={route.params?.mock}
          style={{ marginTop: -OVERLAP, marginBottom: space.xxl }}
        />
        {isPending && (
          <Paragraph
            title={text('app.festivities.christmas.wishingTree.confirmation.resultTitle')}
            text={text('app.festivities.christmas.wishingTree.confirmation.resultText')}
          />
        )}
        {page && (
          <Paragraph
            title={text('app.festivities.christmas.wishingTree.confirmation.donateTitle')}
            text={format(
              text('app.festivities.christmas.wishingTree.confirmation.donateText'),
              page,
            )}
          />
        )}
      </ScreenScrollContainer>
      <Snow infinite />
      {donate && (
        <ActionBar>
          <Button onPress={donate}>
            <Button.Text>
              {text('app.festivities.christmas.wishingTree.confirmation.donateNowCTA')}
            </Button.Text>
            <Button.Icon name="exit-app" />
          </Button>
        </ActionBar>
      )}
    </ScreenContainer>
  );
}

function Paragraph({ title, text }: { title: string; text: string }) {
  const { space } = useTheme();
  return (
    <>
      <Text bold size="l" role="heading" style={{ marginBottom: space.m }}>
        {title}
      </Text>
      <Text color="dark" useAutoLinking style={{ lineHeight: 26, marginBottom: space.xl }}>
        {text}
      </Text>
    </>
  );
}
