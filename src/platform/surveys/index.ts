import { NativeModules } from 'react-native';
import type { Surveys } from './types';

/**
 * Native module of the survey SDK. It is undefined in builds that don’t include the SDK, and no
 * surveys appear there.
 */
const bindings = NativeModules.SurvicateBindings as Surveys | undefined;

export const surveys: Surveys = {
  initializeSdk: () => bindings?.initializeSdk(),
  invokeEvent: name => bindings?.invokeEvent(name),
  enterScreen: name => bindings?.enterScreen(name),
  leaveScreen: name => bindings?.leaveScreen(name),
};
