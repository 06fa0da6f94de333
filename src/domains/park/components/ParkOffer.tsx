import { useState } from 'react';
import { View } from 'react-native';
import foodAndDrinks from '@/app/assets/images/etenendrinken.jpg';
import fun from '@/app/assets/images/funenentertainment.jpg';
import facilities from '@/app/assets/images/ophetpark.jpg';
import orlimontFoodAndDrinks from '@/app/assets/images/orx/etenendrinken.jpg';
import orlimontFun from '@/app/assets/images/orx/funenentertainment.jpg';
import orlimontFacilities from '@/app/assets/images/orx/ophetresort.jpg';
import { Pager } from '@/app/components/headers/Pager';
import { ListItems } from '@/app/components/lists/ListItems';
import { useScreenSize } from '@/app/components/screen/useScreenSize';
import { BASELINE_INSET, spaceDefaults as space } from '@/app/components/theme/scales';
import { useBrand, useTheme } from '@/app/components/theme/ThemeProvider';
import { useDeviceInfo } from '@/app/core/useDeviceInfo';
import { useText } from '@/app/i18n/texts';

/** As high as the three rows beside the pictures. */
const TABLET_HEIGHT = 216;

/** A park in pictures, and what it offers. */
export function ParkOffer({ images, parkCode }: { images: string[]; parkCode: string }) {
  const text = useText();
  const { colors } = useTheme();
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
        backgroundColor: colors.dark,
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
