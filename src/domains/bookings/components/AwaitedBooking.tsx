import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator, View } from 'react-native';
import { LoadingFailed } from '@/app/components/content/LoadingFailed';
import { StickyHeader } from '@/app/components/headers/StickyHeader';
import { ScreenContainer } from '@/app/components/screen/ScreenContainer';
import { useTheme } from '@/app/components/theme/ThemeProvider';

interface Props {
  title?: string;
  query: { errorUpdateCount: number; isFetching: boolean; refetch: () => Promise<unknown> };
}

/** Stands for a page whose booking is on its way, or can't be had. The guest can always leave it. */
export function AwaitedBooking({ title, query }: Props) {
  const { colors, space } = useTheme();
  const navigation = useNavigation();
  return (
    <ScreenContainer>
      <StickyHeader title={title} showClose navigation={navigation} />
      <View
        style={{
          flex: 1,
          alignItems: 'center',
          justifyContent: 'center',
          padding: space.xl,
        }}
      >
        {query.errorUpdateCount > 0 ? (
          <LoadingFailed query={query} />
        ) : (
          <ActivityIndicator size="large" color={colors.primary} />
        )}
      </View>
    </ScreenContainer>
  );
}
