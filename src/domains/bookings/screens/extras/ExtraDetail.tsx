import { type RouteProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect } from 'react';
import { View } from 'react-native';
import type Animated from 'react-native-reanimated';
import { useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import { useMetrics } from '@/analytics/metrics';
import type { RootRoutes } from '@/core/routes';
import { getQuantityText, useGetExtras } from '@/domains/park';
import { useText } from '@/i18n/texts';
import { links } from '@/platform/links';
import { useGetReservation } from '@/records/reservation';
import { TovemaPressable } from '@/ui/buttons/TovemaPressable';
import { AwaitedScreen } from '@/ui/content/Awaited';
import { TitleAndDescription } from '@/ui/content/TitleAndDescription';
import { StickyImageHeader } from '@/ui/headers/StickyImageHeader';
import { useStickyImageHeaderDimensions } from '@/ui/headers/useStickyImageHeaderDimensions';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';
import { Text } from '@/ui/text/Text';
import { spaceDefaults as space } from '@/ui/theme/scales';

export function ExtraDetail({ route }: { route: RouteProp<RootRoutes, 'ExtraDetail'> }) {
  const { productId, bookingReference } = route.params;
  const text = useText();
  const { logEvent, logScreenView } = useMetrics();
  const query = useGetReservation({ bookingReference, includeMeta: false });
  const { data: extras } = useGetExtras({ bookingReference });
  const extra = extras.find(each => each.productId === productId);
  const { pendingPayment, pendingPaymentUrl } = query.data ?? {};
  const isPaid = (pendingPayment ?? 0) <= 0;
  const hasImage = Boolean(extra?.image);

  useFocusEffect(
    useCallback(() => {
      logScreenView('ExtraDetail', [productId]);
      logEvent('ExtraDetail', {
        payment_complete: isPaid,
        product_id: productId,
        extra_image_missing: !hasImage,
      });
    }, [logEvent, logScreenView, productId, isPaid, hasImage]),
  );

  const { goBack } = useNavigation();
  const isGone = !extra && query.data !== undefined && !query.isFetching;
  useEffect(() => {
    if (isGone) goBack();
  }, [isGone, goBack]);

  const scrollRef = useAnimatedRef<Animated.ScrollView>();
  const offset = useScrollOffset(extra ? scrollRef : null);
  const header = useStickyImageHeaderDimensions('m');
  if (!extra) return <AwaitedScreen query={query} />;

  const payment = (
    <Row>
      <CustomIcon name="payments" color={isPaid ? 'primary' : 'attention'} />
      <Text>{text(isPaid ? 'app.conversation.paid' : 'app.extra.pendingPayment')}</Text>
    </Row>
  );
  return (
    <ScreenContainer>
      <StickyImageHeader scrollOffset={offset} title={extra.title ?? ''} images={[extra.image]} />
      <ScreenScrollContainer
        animated
        topPadding={false}
        scrollRef={scrollRef}
        contentContainerStyle={{ paddingTop: header.EXPANDED_HEADER_HEIGHT }}
      >
        <TitleAndDescription name={extra.title ?? ''} description={extra.description ?? ''}>
          <Row>
            <CustomIcon name="travel-group" color="primary" />
            <Text>{getQuantityText(extra, text)}</Text>
          </Row>
          {isPaid ? (
            payment
          ) : (
            <TovemaPressable
              role="link"
              disabled={!pendingPaymentUrl}
              onPress={() => pendingPaymentUrl && links.open(pendingPaymentUrl)}
            >
              {payment}
            </TovemaPressable>
          )}
        </TitleAndDescription>
      </ScreenScrollContainer>
    </ScreenContainer>
  );
}

const Row = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: space.m, marginTop: space.l }}>
    {children}
  </View>
);
