import { useNavigation, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { AwaitedContent } from '@/ui/content/Awaited';
import { TovemaImage } from '@/ui/images/TovemaImage';
import { ListItems } from '@/ui/lists/ListItems';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';
import { Text } from '@/ui/text/Text';
import { useSelectedAppearanceMode } from '@/ui/theme/appearance';
import { gradient } from '@/ui/theme/gradient';
import { BASELINE_INSET } from '@/ui/theme/scales';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { useGetProductsOfCategory } from '../data/catalogue';
import { useEuros } from '../data/useEuros';

export interface Category {
  categoryId: number;
  photoUrl: string | null;
  name: string;
}

export function ProductList() {
  const { categoryId, photoUrl, name } = useRoute().params as Category;
  const { space } = useTheme();
  const { navigate } = useNavigation();
  const euros = useEuros();
  const query = useGetProductsOfCategory({ categoryId });

  return (
    <ScreenScrollContainer
      topPadding={false}
      forceBottomInset
      contentContainerStyle={{ paddingTop: space.l }}
    >
      {photoUrl && <CategoryPicture url={photoUrl} name={name} />}
      {query.data ? (
        <ListItems
          usePlaceholderImage
          useSkiaImage={false}
          useTopRadius={!photoUrl}
          subtitleNumberOfLines={1}
          style={{ marginTop: 0 }}
          items={query.data.map(({ id, name, shortDescription, price, productMainPhoto }) => ({
            id: String(id),
            title: name ?? '',
            subtitle: shortDescription ?? undefined,
            rightTitle: euros(price ?? 0),
            image: productMainPhoto,
            testId: 'product',
            onPress: () => navigate('ProductOptions', { id, categoryId }),
          }))}
        />
      ) : (
        <AwaitedContent query={query} />
      )}
    </ScreenScrollContainer>
  );
}

const HEIGHT = 124;

function CategoryPicture({ url, name }: { url: string; name: string }) {
  const { space } = useTheme();
  const isDark = useSelectedAppearanceMode() === 'dark';
  const shade = gradient(
    180,
    'transparent',
    'transparent',
    'transparent',
    'rgba(0, 0, 0, 0.4)',
    'rgba(0, 0, 0, 0.8)',
  );
  return (
    <View
      style={{
        height: HEIGHT,
        marginHorizontal: -BASELINE_INSET,
        borderTopLeftRadius: 12,
        borderTopRightRadius: 12,
        overflow: 'hidden',
      }}
    >
      <TovemaImage remoteSource={url} size="l" style={{ width: '100%', height: HEIGHT }} />
      <View
        style={{
          position: 'absolute',
          width: '100%',
          height: HEIGHT,
          justifyContent: 'flex-end',
          padding: space.m,
          ...shade,
        }}
      >
        <Text type="title" size="l" bold color={isDark ? 'black' : 'white'} role="heading">
          {name}
        </Text>
      </View>
    </View>
  );
}
