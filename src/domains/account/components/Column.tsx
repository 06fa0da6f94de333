import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SCREEN_CONTAINER_MAX_WIDTH } from '@/app/components/theme/scales';

/** Keeps a sheet's content together on a tablet. */
export const Column = ({ children }: { children: ReactNode }) => (
  <View style={{ width: '100%', maxWidth: SCREEN_CONTAINER_MAX_WIDTH, alignSelf: 'center' }}>
    {children}
  </View>
);
