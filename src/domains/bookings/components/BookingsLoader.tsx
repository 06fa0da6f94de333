import { View } from 'react-native';
import { Loader } from '@/ui/illustrations/Loader';
import { spaceDefaults } from '@/ui/theme/scales';

export const BookingsLoader = () => (
  <View style={{ alignItems: 'center', marginTop: 4 * spaceDefaults.xxl }}>
    <Loader />
  </View>
);
