import { View } from 'react-native';
import { Loader } from '@/app/components/illustrations/Loader';
import { spaceDefaults } from '@/app/components/theme/scales';

/** Stands where the cards will. */
export const BookingsLoader = () => (
  <View style={{ alignItems: 'center', marginTop: 4 * spaceDefaults.xxl }}>
    <Loader />
  </View>
);
