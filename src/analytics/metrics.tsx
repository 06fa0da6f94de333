import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import { brand } from '@/core/brand';
import { analytics, crashReports, type Params } from '@/platform/reporting';
import { surveys } from '@/platform/surveys';
import { type EventKey, Events } from './events';
import { type ScreenKey, Screens } from './screens';

/** Keys of the events that were logged since the app started. Null outside the provider. */
const MetricsContext = createContext<Set<EventKey> | null>(null);

export function MetricsContextProvider({ children }: { children: ReactNode }) {
  const [eventsLoggedThisSession] = useState(() => new Set<EventKey>());
  return (
    <MetricsContext.Provider value={eventsLoggedThisSession}>{children}</MetricsContext.Provider>
  );
}

/** Survey service. It is only used in Tovema's app. */
const survicate = {
  invokeEvent: (name: string) => brand === 'TVK' && surveys.invokeEvent(name),
  enterScreen: (name: string) => brand === 'TVK' && surveys.enterScreen(name),
  leaveScreen: (name: string) => brand === 'TVK' && surveys.leaveScreen(name),
};
export const useSurvicate = () => survicate;

function createMetrics(logged: Set<EventKey> | null) {
  return {
    logEvent(
      key: EventKey,
      params?: Params,
      oncePerRun = false,
      onlyRepeatAfterEventKey?: EventKey,
    ) {
      const repeated = logged?.has(key);
      if (repeated && oncePerRun) return;
      if (repeated && onlyRepeatAfterEventKey && !logged?.has(onlyRepeatAfterEventKey)) return;
      try {
        analytics.logEvent(Events[key], params);
        logged?.add(key);
        survicate.invokeEvent(Events[key]);
      } catch {
        // An error in analytics must not affect the action that is being logged.
      }
    },
    logScreenView(key: ScreenKey, params: (string | number)[] = []) {
      const path = params.reduce<string>(
        (text, value) => text.replace('xxx', () => String(value)),
        Screens[key],
      );
      analytics.logScreenView(path);
    },
    setUserProperty: (name: string, value?: string | null) =>
      analytics.setUserProperty(name, value ?? null),
    setAnalyticsCollectionEnabled: analytics.setCollectionEnabled,
    logCrash: crashReports.record,
  };
}

export function useMetrics() {
  const logged = useContext(MetricsContext);
  return useMemo(() => createMetrics(logged), [logged]);
}
