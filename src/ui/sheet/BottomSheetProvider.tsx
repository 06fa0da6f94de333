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

/**
 * Time after opening a sheet in which no other sheet can open, in milliseconds. It prevents a
 * double tap from opening two sheets. It ends early if the sheet closes.
 */
const GUARD = 900;

const nothing = () => {};

export const BottomSheetContext = createContext({
  openBottomSheet: nothing as (config: BottomSheetConfig) => void,
  /** Closes the open sheet. Worklets on the UI thread can call this function, too. */
  closeBottomSheet: nothing,
  /**
   * Sets whether the guest can close the sheet. With `false`, only the phone's back button closes
   * it.
   */
  setCloseable: nothing as (isCloseable: boolean) => void,
  isCloseable: true,
  /** Hides the open bottom sheet and keeps its content. `false` shows the sheet again. */
  setAside: nothing as (isAside: boolean) => void,
  /** True from the opening of a sheet until its closing animation has ended. */
  isOpen: false,
  clearBottomSheetPositionCache: nothing,
  getAmountOfBottomSheetPositionsCached: () => 0 as number,
});

/**
 * Returns the state and the functions of the nearest `BottomSheetProvider`. The caller re-renders
 * when a sheet opens or closes.
 */
export const useBottomSheet = () => useContext(BottomSheetContext);

export const SheetOpenerContext = createContext<(config: BottomSheetConfig) => void>(nothing);

/**
 * Returns a function that opens a sheet. Unlike with `useBottomSheet`, the caller doesn't re-render
 * when a sheet opens or closes.
 */
export const useSheetOpener = () => useContext(SheetOpenerContext);

/** Provides a bottom sheet above its children. Only one sheet can be open at a time. */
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

  /** Position of the sheet: −1 is closed, 0 is open, and more than 0 is dragged upwards. */
  const fall = useSharedValue(-1);
  const backdropOpacity = useSharedValue(0);
  const isAnimatingClose = useSharedValue(false);

  const guard = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isClosing = useRef(false);
  const waiting = useRef<BottomSheetConfig | undefined>(undefined);

  usePopupsAbove(isInSight);

  /**
   * Returns whether the sheet can open now. Within `GUARD` milliseconds after another sheet has
   * opened, the new one is dropped. While another sheet is closing, the new one waits.
   */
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
    // Checks again, because a second tap can have opened a sheet while the app checked the
    // connection.
    if (!mayOpenNow(config)) return;
    guard.current = setTimeout(endGuard, GUARD);
    // Lets the guest close this sheet, even if the previous sheet couldn't be closed.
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
          isCloseable,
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
        {/* Ignores the second tap of the double tap that has opened the sheet, because it would
            close the sheet. */}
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
        {/* Ignores this tap on the sheet, too, because the opening sheet can move a button
            under the finger. */}
        {isInSight && <DoubleTapGuard key={sheet.count} zIndex={21} />}
        {/* Ignores a second tap after a sheet has closed, because it could press a button of
            the screen below. */}
        {closings > 0 && <DoubleTapGuard key={`${closings} closed`} zIndex={21} />}
      </BottomSheetContext.Provider>
    </SheetOpenerContext>
  );
}
