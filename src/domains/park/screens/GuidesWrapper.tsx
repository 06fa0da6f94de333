import { type RouteProp, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import type { RootRoutes } from '@/core/routes';
import { Guide } from '../components/guides/Guide';
import { useGuidePages } from '../components/guides/useGuidePages';
import { type ServerGuide, useGuides } from '../data/guides';
import { useReadGuides } from '../data/readGuides';
import { useGuideEvents } from '../data/useGuideEvents';
import { getGuidesFrom } from '../rules/guideRow';

/** Shows the guides, starting with the one that the guest has pressed. */
export function GuidesWrapper({ route }: { route: RouteProp<RootRoutes, 'Guides'> }) {
  const { id, bookingReference } = route.params;
  const navigation = useNavigation();
  const all = useGuides();
  const { readGuides } = useReadGuides();
  const [guides] = useState(() => getGuidesFrom(id, bookingReference, all, readGuides));
  const isGone = guides.length === 0;
  useEffect(() => {
    if (isGone) navigation.goBack();
  }, [isGone, navigation]);
  return isGone ? null : <GuidePages guides={guides} />;
}

function GuidePages({ guides }: { guides: ServerGuide[] }) {
  const { row, index, at, swipe, goOn, reportClose, navigation } = useGuidePages(guides);
  const events = useGuideEvents();
  const hasScrolled = useRef(false);
  const open = row[index];
  if (!open) return null;

  // Logs only one scroll event each time the guides are opened, because scrolling causes many
  // events. Scrolling on the first slide of a guide doesn't count.
  const reportScroll = () => {
    const guide = guides[open.guide];
    if (!guide || hasScrolled.current || open.slide === 0) return;
    hasScrolled.current = true;
    events.scrolled(guide, open.slide + 1);
  };

  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View style={{ flex: 1, overflow: 'hidden', backgroundColor: 'black' }}>
        {guides.map((guide, position) => {
          // Renders only the open guide and its neighbours, because a swipe can show these.
          if (Math.abs(position - open.guide) > 1) return null;
          const first = row.findIndex(place => place.guide === position);
          const count = row[first]?.count ?? 1;
          const isOpen = position === open.guide;
          return (
            <Guide
              key={guide.id}
              guide={guide}
              isLastGuide={position === guides.length - 1}
              first={first}
              at={at}
              slide={isOpen ? open.slide : position < open.guide ? count - 1 : 0}
              isOpen={isOpen}
              navigation={navigation}
              onNext={goOn}
              onClose={reportClose}
              onScrollText={reportScroll}
            />
          );
        })}
      </View>
    </GestureDetector>
  );
}
