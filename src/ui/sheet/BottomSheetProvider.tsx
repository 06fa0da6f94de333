import { createContext, type ReactNode, Suspense, useContext, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { isUIRuntime, scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { currentBuildSupported } from '@/core/appVersion';
import { openPopupOverlay } from '@/core/navigation';
import { reachability } from '@/platform/reachability';
import { Background } from '../screen/Background';
import { DoubleTapGuard, DoubleTapGuardOver } from '../screen/DoubleTapGuard';
import { useGoBackHandler } from '../screen/useGoBackHandler';
import { BottomSheetBackdrop } from './BottomSheetBackdrop';
import type { BottomSheetConfig } from './config';
import { readHeightCache, removeHeightCache, writeHeightCache } from './heightCache';
import { BottomSheetPanel } from './lazyPanel';
import { BACKDROP_ARRIVAL, OPEN_BACKDROP, TRANSITION } from './motion';
import { usePopupsAbove } from './usePopupsAbove';

/** Milliseconds after an opening in which the next one is dropped, unless the sheet closes: a double press opens one. */
const GUARD = 900;

const nothing = () => {};

export const BottomSheetContext = createContext({
  openBottomSheet: nothing as (config: BottomSheetConfig) => void,
  /** May also be called on the UI thread. */
  closeBottomSheet: nothing,
  /** While false the guest can't close the sheet, but for the hardware's back button. */
  setCloseable: nothing as (isCloseable: boolean) => void,
  /** Out of sight, with all that the guest has typed there, until it may show again. */
  setAside: nothing as (isAside: boolean) => void,
  /** From the start of an opening to the end of the closing animation. */
  isOpen: false,
  clearBottomSheetPositionCache: nothing,
  getAmountOfBottomSheetPositionsCached: () => 0 as number,
});

/** The nearest host's. Whoever asks draws anew when a sheet opens or closes. */
export const useBottomSheet = () => useContext(BottomSheetContext);

export const SheetOpenerContext = createContext<(config: BottomSheetConfig) => void>(nothing);

/** For what only opens sheets, as each row of a list may: it draws nothing anew for them. */
export const useSheetOpener = () => useContext(SheetOpenerContext);

/** Shows one sheet at a time over its children. */
export function BottomSheetProvider({ children }: { children: ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  const [isCloseable, setCloseable] = useState(true);
  const [isAside, setAside] = useState(false);
  const isInSight = isOpen && !isAside;
  const [sheet, setSheet] = useState<{ config: BottomSheetConfig; count: number }>({
    config: {},
    count: 0,
  });
  const [closings, setClosings] = useState(0);
  const [heights, setHeights] = useState(readHeightCache);

  /** −1 closed, 0 open, above 0 while it is dragged upwards. */
  const fall = useSharedValue(-1);
  const backdropOpacity = useSharedValue(0);
  const isAnimatingClose = useSharedValue(false);

  const guard = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isClosing = useRef(false);
  const waiting = useRef<BottomSheetConfig | undefined>(undefined);

  usePopupsAbove(isInSight);

  /** While a sheet closes, the last one that was asked for waits for its end. */
  function mayOpenNow(config: BottomSheetConfig) {
    if (guard.current) return false;
    if (isClosing.current) waiting.current = config;
    return !isClosing.current;
  }

  function endGuard() {
    clearTimeout(guard.current);
    guard.current = undefined;
  }

  async function openBottomSheet(config: BottomSheetConfig) {
    if (!mayOpenNow(config)) return;
    if (config.verifyNetworkBeforeOpening && config.noNetworkPopupContent) {
      if (!(await reachability.isOnline())) return openPopupOverlay(config.noNetworkPopupContent);
    }
    if (config.verifyAppVersionLoginDeprecated && config.appVersionLoginDeprecatedContent) {
      if (!currentBuildSupported({ forLoginAndCreateAccount: true })) {
        return openPopupOverlay(config.appVersionLoginDeprecatedContent);
      }
    }
    // While the connection was looked up, a second press may have opened it, or another sheet left.
    if (!mayOpenNow(config)) return;
    guard.current = setTimeout(endGuard, GUARD);
    // Whatever the last content has left behind, this one decides anew.
    setCloseable(true);
    setSheet(({ count }) => ({ config, count: count + 1 }));
    setIsOpen(true);
    fall.set(withTiming(0, TRANSITION));
    backdropOpacity.set(withTiming(OPEN_BACKDROP, BACKDROP_ARRIVAL));
  }

  function startClosing() {
    isClosing.current = true;
    setClosings(count => count + 1);
    endGuard();
    Keyboard.dismiss();
  }

  function endClosing() {
    isClosing.current = false;
    setCloseable(true);
    setIsOpen(false);
    const next = waiting.current;
    waiting.current = undefined;
    if (next) openBottomSheet(next);
  }

  function slideOut() {
    'worklet';
    if (isAnimatingClose.get()) return;
    isAnimatingClose.set(true);
    backdropOpacity.set(withTiming(0, TRANSITION));
    fall.set(
      withTiming(-1, TRANSITION, () => {
        isAnimatingClose.set(false);
        scheduleOnRN(endClosing);
      }),
    );
  }

  function closeBottomSheet() {
    'worklet';
    if (isUIRuntime()) {
      scheduleOnRN(startClosing);
      slideOut();
    } else {
      startClosing();
      scheduleOnUI(slideOut);
    }
  }

  useGoBackHandler(() => {
    if (isInSight) closeBottomSheet();
    return isInSight;
  }, isInSight);

  return (
    <SheetOpenerContext value={openBottomSheet}>
      <BottomSheetContext.Provider
        value={{
          openBottomSheet,
          closeBottomSheet,
          setCloseable,
          setAside,
          isOpen,
          clearBottomSheetPositionCache() {
            removeHeightCache();
            setHeights({});
          },
          getAmountOfBottomSheetPositionsCached: () => Object.keys(heights).length,
        }}
      >
        <Background isCovered={isInSight}>{children}</Background>
        {!isAside && (
          <BottomSheetBackdrop
            fall={fall}
            backdropOpacity={backdropOpacity}
            closeBottomSheet={isCloseable ? closeBottomSheet : undefined}
          />
        )}
        {/* A tap that was meant for something beside what has opened it must not close it. */}
        {isInSight && <DoubleTapGuardOver key={`${sheet.count} below`} zIndex={20} />}
        {isOpen && (
          <Suspense>
            <BottomSheetPanel
              config={sheet.config}
              count={sheet.count}
              rememberedHeight={heights[sheet.config.key ?? '']}
              rememberHeight={height => {
                const { key } = sheet.config;
                if (!key || key in heights) return;
                const next = { ...heights, [key]: height };
                setHeights(next);
                writeHeightCache(next);
              }}
              fall={fall}
              backdropOpacity={backdropOpacity}
              isAnimatingClose={isAnimatingClose}
              isCloseable={isCloseable}
              isAside={isAside}
              closeBottomSheet={closeBottomSheet}
            />
          </Suspense>
        )}
        {/* Over the panel too, which may slide a button under the finger. */}
        {isInSight && <DoubleTapGuard key={sheet.count} zIndex={21} />}
        {/* Its buttons slide away from under the finger: a tab may lie beneath. */}
        {closings > 0 && <DoubleTapGuard key={`${closings} closed`} zIndex={21} />}
      </BottomSheetContext.Provider>
    </SheetOpenerContext>
  );
}
