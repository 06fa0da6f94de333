import { NativeModules } from 'react-native';
import type { Surveys } from './types';

/** The operator supplies the module; a build without it asks nothing. */
const bindings = NativeModules.SurvicateBindings as Surveys | undefined;

export const surveys: Surveys = {
  initializeSdk: () => bindings?.initializeSdk(),
  invokeEvent: name => bindings?.invokeEvent(name),
  enterScreen: name => bindings?.enterScreen(name),
  leaveScreen: name => bindings?.leaveScreen(name),
};
