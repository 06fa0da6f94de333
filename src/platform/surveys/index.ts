import { NativeModules } from 'react-native';
import type { Surveys } from './types';

/** Native module of the survey SDK. Without the operator’s module no surveys appear. */
const bindings = NativeModules.SurvicateBindings as Surveys | undefined;

export const surveys: Surveys = {
  initializeSdk: () => bindings?.initializeSdk(),
  invokeEvent: name => bindings?.invokeEvent(name),
  enterScreen: name => bindings?.enterScreen(name),
  leaveScreen: name => bindings?.leaveScreen(name),
};
