import { useState } from 'react';
import { View } from 'react-native';
import foodAndDrinks from '@/assets/images/etenendrinken.jpg';
import fun from '@/assets/images/funenentertainment.jpg';
import facilities from '@/assets/images/ophetpark.jpg';
import orlimontFoodAndDrinks from '@/assets/images/orx/etenendrinken.jpg';
import orlimontFun from '@/assets/images/orx/funenentertainment.jpg';
import orlimontFacilities from '@/assets/images/orx/ophetresort.jpg';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { useText } from '@/i18n/texts';
import { Pager } from '@/ui/headers/Pager';
import { usePictureGround } from '@/ui/images/usePictureGround';
import { ListItems } from '@/ui/lists/ListItems';
import { useScreenSize } from '@/ui/screen/useScreenSize';
import { BASELINE_INSET, spaceDefaults as space } from '@/ui/theme/scales';
import { useBrand } from '@/ui/theme/ThemeProvider';

/**
 * Height of the images on a tablet, in points. It equals the height of the three list rows beside
 * them.
 */
const TABLET_HEIGHT = 216;

/** Shows images of a park, and links to its food, facilities and activities. */
export function ParkOffer({ images, parkCode }: { images: string[]; parkCode: string }) {
  const text = useText();
  const backgroundColor = usePictureGround();
  const { brandSelect } = useBrand();
  const { width } = useScreenSize();
  const { isTablet } = useDeviceInfo();
  const [pageWidth, setPageWidth] = useState(0);
  const height = isTablet ? TABLET_HEIGHT : (width - 18) / 1.5;
  const pictures = (
    <View
      onLayout={({ nativeEvent }) => setPageWidth(nativeEvent.layout.width)}
      style={{
        flex: isTablet ? 1 : undefined,
        height,
        marginHorizontal: -BASELINE_INSET,
        borderTopLeftRadius: 12,
        borderTopRightRadius: 12,
        borderBottomLeftRadius: isTablet ? 12 : 0,
        borderBottomRightRadius: isTablet ? 12 : 0,
        overflow: 'hidden',
        backgroundColor,
      }}
    >
      {pageWidth > 0 && <Pager images={images} height={height} pageWidth={pageWidth} />}
    </View>
  );
  return (
    <View
      style={{
        flexDirection: isTablet ? 'row' : 'column',
        gap: isTablet ? 48 : 0,
        marginBottom: space.l,
      }}
    >
      {pictures}
      <ListItems
        useTopRadius={isTablet}
        style={{ marginVertical: 0, flex: isTablet ? 1 : undefined }}
        items={[
          {
            id: 'foodAndDrinks',
            title: text('app.park.foodAndDrinks'),
            subtitle: text('app.park.foodAndDrinks.subtitle'),
            localImage: brandSelect({ TVK: foodAndDrinks, ORX: orlimontFoodAndDrinks }),
            navigateTo: 'FoodAndDrinks',
            navigateParams: { parkCode },
            testId: 'food-and-drinks',
          },
          {
            id: 'facilities',
            title: text('app.park.facilities'),
            subtitle: text('app.park.facilities.subtitle'),
            localImage: brandSelect({ TVK: facilities, ORX: orlimontFacilities }),
            navigateTo: 'AtThePark',
            navigateParams: { parkCode, category: 'onThePark' },
            testId: 'facilities',
          },
          {
            id: 'funAndEntertainment',
            title: text('app.park.funAndEntertainment'),
            subtitle: text('app.park.funAndEntertainment.subtitle'),
            localImage: brandSelect({ TVK: fun, ORX: orlimontFun }),
            navigateTo: 'Activities',
            navigateParams: { parkCode },
          },
        ]}
      />
    </View>
  );
}
