import { useNavigation, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { AwaitedContent } from '@/app/components/content/Awaited';
import { TovemaImage } from '@/app/components/images/TovemaImage';
import { ListItems } from '@/app/components/lists/ListItems';
import { ScreenScrollContainer } from '@/app/components/screen/ScreenScrollContainer';
import { Text } from '@/app/components/text/Text';
import { useSelectedAppearanceMode } from '@/app/components/theme/appearance';
import { gradient } from '@/app/components/theme/gradient';
import { BASELINE_INSET } from '@/app/components/theme/scales';
import { useTheme } from '@/app/components/theme/ThemeProvider';
import { useGetProductsOfCategory } from '../data/catalogue';
import { useEuros } from '../data/useEuros';

export interface Category {
  categoryId: number;
  photoUrl: string | null;
  name: string;
}

/** What one category of the shop has to offer. */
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
