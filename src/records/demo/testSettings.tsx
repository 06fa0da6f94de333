import { createContext, type ReactNode, type SetStateAction, useContext, useState } from 'react';
import { globalNavigationRef } from '@/core/navigation';
import { setting } from '@/platform/build';
import { deviceInfo } from '@/platform/deviceInfo';
import type { ReservationRecord } from '@/records/reservationRecord';
import { MOCK_RES } from './mockReservations';

const initial = {
  /** Allows mutations. A demo build starts with false, and the debug menu can change it. */
  enableMutations: setting('DEMO_MODE') !== 'true',
  /**
   * Fields that replace the same fields of the mock bookings, for example to simulate a check-in.
   */
  demoReservationOverrides: undefined as Partial<ReservationRecord> | undefined,
  mockReservations: MOCK_RES,
  enableMapShakeMenu: false,
  /**
   * Number of an accommodation that a developer has entered in the debug menu. The interactive map
   * also shows this accommodation.
   */
  mockedAccommodationNumber: undefined as string | undefined,
  /**
   * Simulated wish in a demo build. At Christmas, guests can send a wish to the park in the app.
   */
  mockWish: undefined as object | undefined,
};
type Switches = typeof initial;
type Setter<Name extends keyof Switches> = (value: SetStateAction<Switches[Name]>) => void;

interface TestSettings extends Switches {
  globalNavigationRef?: typeof globalNavigationRef;
  isTestRunner: boolean;
  setEnableMutations: Setter<'enableMutations'>;
  setDemoReservationOverrides: Setter<'demoReservationOverrides'>;
  setMockReservations: Setter<'mockReservations'>;
  setEnableMapShakeMenu: Setter<'enableMapShakeMenu'>;
  setMockedAccommodationNumber: Setter<'mockedAccommodationNumber'>;
  setMockWish: Setter<'mockWish'>;
}

/**
 * Creates a setter for each setting. Like the setters of React's `useState`, it accepts the new
 * value or a function that returns it.
 */
const setters = (set: <Name extends keyof Switches>(name: Name) => Setter<Name>) => ({
  setEnableMutations: set('enableMutations'),
  setDemoReservationOverrides: set('demoReservationOverrides'),
  setMockReservations: set('mockReservations'),
  setEnableMapShakeMenu: set('enableMapShakeMenu'),
  setMockedAccommodationNumber: set('mockedAccommodationNumber'),
  setMockWish: set('mockWish'),
});

const TestSettingsContext = createContext<TestSettings>({
  ...initial,
  enableMutations: false,
  isTestRunner: false,
  ...setters(() => () => {}),
});

/**
 * Holds the settings of the demo build, the debug menu and the tests. They are reset when the app
 * starts.
 */
export function TestSettingsProvider({ children }: { children: ReactNode }) {
  const [switches, setSwitches] = useState(initial);
  const [change] = useState(() =>
    setters(name => value => {
      setSwitches(current => ({
        ...current,
        [name]: typeof value === 'function' ? value(current[name]) : value,
      }));
    }),
  );
  const value: TestSettings = {
    ...switches,
    ...change,
    globalNavigationRef,
    isTestRunner: deviceInfo.isTestRunner,
  };
  return <TestSettingsContext.Provider value={value}>{children}</TestSettingsContext.Provider>;
}

export const useTestSettings = () => useContext(TestSettingsContext);
