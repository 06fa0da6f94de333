import { setStringAsync } from 'expo-clipboard';
import type { CopyText } from './types';

export const copyText: CopyText = text => void setStringAsync(text).catch(() => {});
