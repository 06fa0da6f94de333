import { View } from 'react-native';
import { Loader } from '@/ui/illustrations/Loader';
import { spaceDefaults } from '@/ui/theme/scales';

export const BookingsLoader = () => (
  <View
    style={{
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      marginVertical: spaceDefaults.xxl,
    }}
  >
    <Loader />
  </View>
);
