import { isLinked } from '../operatorServices';
import type { ReportingSdk } from './types';

/**
 * Calls a function of the SDK and ignores its errors, because a failed report must not affect the
 * app. For example, the SDK throws when an event has a reserved name.
 */
function attempt(call: () => unknown) {
  try {
    Promise.resolve(call()).catch(() => {});
  } catch {}
}

/**
 * Loads the Firebase SDK. Call this function only if `isLinked` is true, because importing the SDK
 * crashes builds without Firebase.
 */
function load(): ReportingSdk {
  const analytics: typeof import('@react-native-firebase/analytics') = require('@react-native-firebase/analytics');
  const crashes: typeof import('@react-native-firebase/crashlytics') = require('@react-native-firebase/crashlytics');
  const measure = analytics.getAnalytics();
  const reports = crashes.getCrashlytics();
  return {
    logEvent: (name, params) => attempt(() => analytics.logEvent(measure, name, params)),
    logScreenView: name =>
      attempt(() => analytics.logScreenView(measure, { screen_name: name, screen_class: name })),
    setUserProperty: (name, value) =>
      attempt(() => analytics.setUserProperty(measure, name, value)),
    getAppInstanceId: () => analytics.getAppInstanceId(measure),
    setCollectionEnabled: enabled =>
      attempt(() => analytics.setAnalyticsCollectionEnabled(measure, enabled)),
    recordError: (error, name) => attempt(() => crashes.recordError(reports, error, name)),
  };
}

export const reportingSdk: ReportingSdk | null = isLinked ? load() : null;
