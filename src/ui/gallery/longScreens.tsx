import type Animated from 'react-native-reanimated';
import { useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import startPicture from '@/assets/images/start.jpg';
import { ActionButtonBar } from '../bars/ActionBar';
import { MiniButton } from '../buttons/MiniButton';
import { ConfirmationScreen } from '../content/ConfirmationScreen';
import { TitleAndDescription } from '../content/TitleAndDescription';
import { RelativeHeaderArea } from '../headers/RelativeHeaderArea';
import { StickyHeader } from '../headers/StickyHeader';
import { StickyImageHeader } from '../headers/StickyImageHeader';
import { useStickyImageHeaderDimensions } from '../headers/useStickyImageHeaderDimensions';
import { ListItems } from '../lists/ListItems';
import { ScreenContainer } from '../screen/ScreenContainer';
import { ScreenScrollContainer } from '../screen/ScreenScrollContainer';
import { TopTabNavigator } from '../screen/TopTabNavigator';
import { Text } from '../text/Text';

const nothing = () => {};
const PARK = 'Naturferienpark Lüneburger Heidelandschaft';
const rows = Array.from({ length: 12 }, (_, index) => ({
  id: String(index),
  title: `Reihe ${index + 1}`,
  icon: 'camping' as const,
}));

export function BigTitleScreen() {
  return (
    <ScreenContainer>
      <StickyHeader
        title={PARK}
        subTitle="Schneverdingen, Niedersachsen, Bundesrepublik Deutschland"
        bigTitle
        main
        right={() => <MiniButton icon="switch" aria-label="Park wechseln" onPress={nothing} />}
      />
      <ScreenScrollContainer topPadding={false}>
        <RelativeHeaderArea additionalHeight />
        <ListItems items={rows} />
      </ScreenScrollContainer>
    </ScreenContainer>
  );
}

export function PushedScreen() {
  return (
    <ScreenContainer>
      <StickyHeader title="Kurtaxenabrechnungsbescheinigungen" showClose />
      <ScreenScrollContainer topPadding={false}>
        <ListItems items={rows} />
      </ScreenScrollContainer>
    </ScreenContainer>
  );
}

function Detail({ images }: { images: number[] }) {
  const scrollRef = useAnimatedRef<Animated.ScrollView>();
  const scrollOffset = useScrollOffset(scrollRef);
  const { EXPANDED_HEADER_HEIGHT } = useStickyImageHeaderDimensions('m');
  return (
    <ScreenContainer>
      <StickyImageHeader images={images} scrollOffset={scrollOffset} title={PARK} />
      <ScreenScrollContainer
        animated
        topPadding={false}
        forceBottomInset
        scrollRef={scrollRef}
        contentContainerStyle={{ paddingTop: EXPANDED_HEADER_HEIGHT }}
      >
        <TitleAndDescription name={PARK} description="Kurz." />
        <ListItems items={rows} />
      </ScreenScrollContainer>
      <ActionButtonBar label="Aufenthaltsverlängerung anfragen" onPress={nothing} />
    </ScreenContainer>
  );
}

export const DetailScreen = () => <Detail images={[startPicture]} />;
export const NoPictureScreen = () => <Detail images={[]} />;

const Content = () => (
  <ScreenScrollContainer topPadding={false}>
    <Text>Inhalt</Text>
  </ScreenScrollContainer>
);
const tabs = (...labels: string[]) => (
  <ScreenContainer>
    <TopTabNavigator tabsData={labels.map(label => ({ name: label, label, component: Content }))} />
  </ScreenContainer>
);

export const TabsScreen = () => tabs('aktuelle Reservierungen', 'vergangene', 'stornierte');
export const ManyTabsScreen = () =>
  tabs('Tierparks und Zoos', 'Naturlandschaften', 'Schwimmbäder', 'Gaststätten', 'Für Kinder');

export const DoneScreen = () => (
  <ConfirmationScreen
    title="*Vielen Dank für Ihre Rückmeldung!*"
    text="Wir haben Ihre Nachricht erhalten und kümmern uns heute darum. Die Kurtaxenabrechnungsbescheinigung erhalten Sie per E-Mail."
    localImage={startPicture}
  />
);
