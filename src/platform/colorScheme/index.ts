import { useColorScheme } from 'react-native';
import type { UseSystemScheme } from './types';

export const useSystemScheme: UseSystemScheme = () => {
  const scheme = useColorScheme();
  return scheme === 'light' || scheme === 'dark' ? scheme : undefined;
};
