import { createContext, type ReactNode, type SetStateAction, useContext, useState } from 'react';
import { globalNavigationRef } from '@/core/navigation';
import { setting } from '@/platform/build';
import { deviceInfo } from '@/platform/deviceInfo';
import type { ReservationRecord } from '@/records/reservationRecord';
import { MOCK_RES } from './mockReservations';

const initial = {
  /** False holds back every change, until the debug menu allows them. */
  enableMutations: setting('DEMO_MODE') !== 'true',
  /** Laid over the mock bookings. */
  demoReservationOverrides: undefined as Partial<ReservationRecord> | undefined,
  mockReservations: MOCK_RES,
  enableMapShakeMenu: false,
  /** A house number that the interactive map shows as well. */
  mockedAccommodationNumber: undefined as string | undefined,
  /** The guest's wish in demo builds. */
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

/** A setter for each switch: it takes the new value, or a function of the current one. */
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

/** What the demo build, the debug menu and tests change of the app. Every start begins anew. */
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
