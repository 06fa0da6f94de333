import { View } from 'react-native';
import { LoadingFailed } from '@/ui/content/LoadingFailed';
import { useTheme } from '@/ui/theme/ThemeProvider';

/** Shows an error and a retry button on a map that can't be loaded. */
export function MapFailed({ onAgain }: { onAgain: () => void }) {
  const { colors, space } = useTheme();
  return (
    <View
      style={{
        position: 'absolute',
        top: '40%',
        alignSelf: 'center',
        maxWidth: '90%',
        paddingHorizontal: space.xl,
        borderRadius: 16,
        backgroundColor: colors.white,
      }}
    >
      <LoadingFailed query={{ refetch: async () => onAgain(), isFetching: false }} />
    </View>
  );
}
