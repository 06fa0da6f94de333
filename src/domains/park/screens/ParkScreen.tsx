import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import Animated, { FadeInDown, useAnimatedRef, useScrollOffset } from 'react-native-reanimated';
import { useSurvicate } from '@/analytics/metrics';
import { useMapState } from '@/core/mapState';
import { useMessages, useText } from '@/i18n/texts';
import { useGetFacilities } from '@/records/facilities';
import { useGetPark } from '@/records/park';
import { type ParkListItem, useSelectedPark } from '@/records/parks';
import { useGetReservation } from '@/records/reservation';
import { MiniButton } from '@/ui/buttons/MiniButton';
import { RelativeHeaderArea } from '@/ui/headers/RelativeHeaderArea';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { FadeBetween } from '@/ui/motion/FadeBetween';
import { ScreenContainer } from '@/ui/screen/ScreenContainer';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { BOTTOM_TAB_BAR_HEIGHT_NO_INSET } from '@/ui/theme/scales';
import { useBrand } from '@/ui/theme/ThemeProvider';
import { ListPractical } from '../components/ListPractical';
import { ParkOffer } from '../components/ParkOffer';
import { PoiHighlights } from '../components/PoiHighlights';
import { useParkSelector } from '../components/selector/useParkSelector';
import { isOpen, useAwaits } from '../data/awaited';
import { useGetCountryItems } from '../data/countries';
import { useGoodToKnowItems } from '../data/goodToKnow';
import { useGetPOI } from '../data/poi';
import { usePracticalItems } from '../data/practicalItems';
import { getRegionName } from '../rules/parkRegions';
import { ParkChoice } from './ParkChoice';

const arrive = FadeInDown.duration(600);

/** Shows the selected park, or all parks if none is selected. */
export function ParkScreen() {
  const { brandSelect } = useBrand();
  const { isLandscape } = useScreenSize();
  const { mapOpened } = useMapState();
  const { invokeEvent } = useSurvicate();
  const selected = useSelectedPark();
  const { data } = useGetPark({ parkCodeOverride: selected.parkCode });
  // The list of parks provides the park's name, address and images until the park's own record is
  // loaded.
  const park = data ?? selected.park;

  const id = park?.id;
  useFocusEffect(useCallback(() => void (id && invokeEvent(`park_${id}`)), [id, invokeEvent]));

  if (mapOpened) return null;
  const title = park?.name || brandSelect({ TVK: 'Tovema', ORX: 'Orlimont' });
  return (
    <ScreenContainer style={{ marginLeft: isLandscape ? BOTTOM_TAB_BAR_HEIGHT_NO_INSET : 0 }}>
      {id ? <ChosenPark title={title} park={park} parkCode={id} /> : <ParkChoice title={title} />}
    </ScreenContainer>
  );
}

interface Props {
  title: string;
  park: Pick<ParkListItem, 'address' | 'images'>;
  parkCode: string;
}

function ChosenPark({ title, park, parkCode }: Props) {
  const text = useText();
  const messages = useMessages();
  const { TVK } = useBrand();
  const countries = useGetCountryItems();
  const openSelector = useParkSelector();
  const scrollRef = useAnimatedRef<Animated.ScrollView>();
  const scrollOffset = useScrollOffset(scrollRef);
  useScrollToTop(scrollRef);
  useEffect(() => scrollRef.current?.scrollTo({ y: 0 }), [parkCode, scrollRef]);

  const { city, region, country } = park.address ?? {};
  const countryName = countries.find(({ value }) => value === country)?.label;
  const regionName = region && getRegionName(region, messages);
  const place = [city, regionName, countryName].filter(Boolean).join(', ');
  return (
    <>
      <StickyHeader
        title={title}
        subTitle={place}
        bigTitle
        main
        overscrollSurprise
        scrollOffset={scrollOffset}
        right={
          TVK
            ? () => (
                <MiniButton
                  icon="switch"
                  testID="select-park"
                  aria-label={text('app.park.select')}
                  onPress={openSelector}
                />
              )
            : undefined
        }
      />
      <ScreenScrollContainer
        animated
        testID="park-scroll"
        topPadding={false}
        forceBottomInset
        scrollRef={scrollRef}
      >
        <RelativeHeaderArea additionalHeight={place !== ''} />
        <Animated.View key={parkCode} entering={arrive}>
          <ParkBlocks images={park.images} parkCode={parkCode} />
        </Animated.View>
      </ScreenScrollContainer>
    </>
  );
}

function ParkBlocks({ images, parkCode }: Pick<ParkListItem, 'images'> & { parkCode: string }) {
  const { data: reservation } = useGetReservation();
  const { hasGoodToKnowItems } = useGoodToKnowItems({ parkCode });
  const questions = [useGetFacilities({ parkCodeOverride: parkCode }), useGetPOI({ parkCode })];
  // Waits for both queries, because each of them can add content. Content that appears later would
  // move the rows while the guest is about to press one.
  const isWaiting = useAwaits(questions.some(isOpen), parkCode);
  const isStayingHere = reservation?.parkCode === parkCode;
  const practical = usePracticalItems({
    parkCode,
    bookingReference: (isStayingHere && reservation.bookingReference) || undefined,
    items: [
      { id: 'route-park' },
      { id: 'parkmap' },
      hasGoodToKnowItems && { id: 'good-to-know', testId: 'good-to-know' },
      { id: 'contact-reception', testId: 'contact-reception' },
    ],
  });
  return (
    <>
      <ParkOffer images={(images ?? []).filter(Boolean)} parkCode={parkCode} />
      <PoiHighlights parkCode={parkCode} />
      <FadeBetween content={isWaiting ? 'nothing' : 'rows'}>
        {!isWaiting && <ListPractical items={practical} />}
      </FadeBetween>
    </>
  );
}
