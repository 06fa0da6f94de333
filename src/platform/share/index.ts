import { Share } from 'react-native';
import type { Share as ShareText } from './types';

export type { Shared } from './types';

export const share: ShareText = async ({ title, subject, message }) => {
  const { action } = await Share.share({ title, message }, { subject, dialogTitle: title });
  return action !== Share.dismissedAction;
};
