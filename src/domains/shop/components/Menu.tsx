import { View } from 'react-native';
import { useCulture } from '@/i18n/CultureProvider';
import { useMessages, useText } from '@/i18n/texts';
import { useListedPark } from '@/records/parks';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { ListItems } from '@/ui/lists/ListItems';
import { ScreenScrollContainer } from '@/ui/screen/ScreenScrollContainer';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { Course, MainCategory, SubCategory as SubCategoryData } from '../data/menus';
import { inSentenceCase } from '../rules/menus';

export interface MenuProps {
  category: MainCategory;
  /** Park of the restaurant. Its country determines the currency of the prices. */
  parkCode: string;
}

/** Shows one category of a menu: its courses and the legend of its symbols. */
export function Menu({ category, parkCode }: MenuProps) {
  const { space } = useTheme();
  const footers = (category.footers ?? []).filter(({ title }) => title);
  return (
    <ScreenScrollContainer topPadding={false}>
      {(category.subCategories ?? []).map((each, index) => (
        <SubCategory key={index} subCategory={each} parkCode={parkCode} />
      ))}
      {footers.map(({ type, title, description }, index) => (
        <View key={index} style={{ marginTop: space.s }}>
          <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
            {type === 'vega' && <CustomIcon name="vegan" size="m" color="vega" />}
            <Text color="dark">{inSentenceCase(title)}</Text>
          </View>
          {description && <Text>{description}</Text>}
        </View>
      ))}
    </ScreenScrollContainer>
  );
}

function SubCategory({
  subCategory: { title, courses },
  parkCode,
}: {
  subCategory: SubCategoryData;
  parkCode: string;
}) {
  const { space } = useTheme();
  if (!courses?.length) return null;
  return (
    <View style={{ marginTop: space.s }}>
      <ListItems
        title={title ?? ''}
        items={courses.map((course, index) => ({
          id: `${index} ${course.title}`,
          title: <CourseTitle course={course} />,
          subtitle: course.description?.trim(),
          right: () => <FoodMenuRight prices={course.prices ?? []} parkCode={parkCode} />,
        }))}
      />
    </View>
  );
}

function CourseTitle({ course: { title, vega } }: { course: Course }) {
  const text = useText();
  const { space } = useTheme();
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center' }}>
      <Text bold style={{ flexShrink: 1 }}>
        {inSentenceCase(title)}
      </Text>
      {vega && (
        <View accessible role="img" aria-label={text('app.menu.vega')}>
          <CustomIcon name="vegan" size="m" color="vega" style={{ marginLeft: space.s }} />
        </View>
      )}
    </View>
  );
}

/** Shows a course's price, or one price for each size. */
function FoodMenuRight({
  prices,
  parkCode,
}: {
  prices: NonNullable<Course['prices']>;
  parkCode: string;
}) {
  const messages = useMessages();
  const { space } = useTheme();
  const { cultureCode } = useCulture();
  const park = useListedPark({ parkCode });
  const currency = park?.address?.country === 'DK' ? 'DKK' : 'EUR';
  const amount = new Intl.NumberFormat(cultureCode ?? 'nl-NL', { style: 'currency', currency });
  return (
    <View>
      {prices.map(({ type, price }, index) => (
        <View
          key={index}
          style={{ flexDirection: 'row', justifyContent: 'space-between', gap: space.m }}
        >
          <Text size="s">{messages[`app.foodmenu.unit.${type}`] ?? ''}</Text>
          <Text size="s" color="dark" style={{ textAlign: 'right' }}>
            {amount.format(price ?? 0)}
          </Text>
        </View>
      ))}
    </View>
  );
}
