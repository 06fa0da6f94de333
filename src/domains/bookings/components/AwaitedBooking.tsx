import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator, View } from 'react-native';
import { LoadingFailed } from '@/app/components/content/LoadingFailed';
import { StickyHeader } from '@/app/components/headers/StickyHeader';
import { ScreenContainer } from '@/app/components/screen/ScreenContainer';
import { useTheme } from '@/app/components/theme/ThemeProvider';

interface Awaited {
  query: { errorUpdateCount: number; isFetching: boolean; refetch: () => Promise<unknown> };
}

/** Stands for what only the booking's whole record tells. */
export function AwaitedRecord({ query }: Awaited) {
  const { colors, space } = useTheme();
  if (query.errorUpdateCount > 0) return <LoadingFailed query={query} />;
  return (
    <ActivityIndicator
      size="large"
      color={colors.primary}
      style={{ alignSelf: 'center', margin: space.xl }}
    />
  );
}

/** Stands for a page whose booking is on its way, or can't be had. The guest can always leave it. */
export function AwaitedBooking({ title, query }: Awaited & { title?: string }) {
  const { space } = useTheme();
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
        <AwaitedRecord query={query} />
      </View>
    </ScreenContainer>
  );
}
