import { report } from '../reporting';
import type { Surveys } from './types';

export const surveys: Surveys = {
  initializeSdk: () => report('survey', 'initializeSdk'),
  invokeEvent: name => report('survey', 'invokeEvent', { name }),
  enterScreen: name => report('survey', 'enterScreen', { name }),
  leaveScreen: name => report('survey', 'leaveScreen', { name }),
};
