import { type ReactNode, Suspense, useMemo } from 'react';
import Animated, { SlideInDown, SlideOutDown } from 'react-native-reanimated';
import { useScreenSize } from '@/app/components/screen/useScreenSize';
import { StickyBannerContext, useKeyShown } from '@/app/components/slots';
import { spaceDefaults } from '@/app/components/theme/scales';
import { useLauncher } from './data/useLauncher';
import { part } from './lazy';
import type { BannerType } from './rules/banners';

const LauncherBanner = part('LauncherBanner');

const arrival = SlideInDown.delay(200).springify().stiffness(40).damping(12);
const departure = SlideOutDown.duration(1400);

interface StripProps {
  type: BannerType;
  blockingTasks: number;
  count: number;
}

/** Comes up from behind the tab bar. */
function Strip(props: StripProps) {
  const { isLandscape } = useScreenSize();
  // The key's round button stands above the bar.
  const isRaised = useKeyShown() && !isLandscape;
  return (
    <Animated.View
      key={props.type}
      entering={arrival}
      exiting={departure}
      style={{
        width: '100%',
        height: 88,
        marginBottom: isRaised ? 1.5 * spaceDefaults.s : 0,
        elevation: 1,
      }}
    >
      <Suspense>
        <LauncherBanner {...props} />
      </Suspense>
    </Animated.View>
  );
}

/** Chooses the one banner above the tab bar, and fills the kit's place for it. */
export function StickyBannerProvider({ children }: { children: ReactNode }) {
  const { type, others, probes } = useLauncher();
  const { blockingTasks, count } = others;
  // Every scrolling screen reads this: it may change only when the banner does.
  const value = useMemo(
    () => ({
      bannerShown: type !== undefined,
      component: type && <Strip type={type} blockingTasks={blockingTasks} count={count} />,
    }),
    [type, blockingTasks, count],
  );
  return (
    <StickyBannerContext.Provider value={value}>
      {children}
      {probes}
    </StickyBannerContext.Provider>
  );
}
