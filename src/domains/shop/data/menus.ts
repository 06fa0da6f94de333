import { useParkQuery } from '@/data/parkService';
import { useCulture } from '@/i18n/CultureProvider';
import { useText } from '@/i18n/texts';
import { park, type ResultOf } from '@/services/graphql';

const facilityMenus = park(`
  query facilityMenus($parkCode: String, $restaurantId: String!, $cultureCode: String!) {
    facilityMenus(parkCode: $parkCode, restaurantId: $restaurantId, cultureCode: $cultureCode) {
      facilityId type
      mainCategories {
        title
        subCategories {
          title
          courses { title description vega prices { type price } }
          footers { type title description }
          position
        }
        footers { type title description }
        position
      }
      price name
    }
  }
`);

export type FacilityMenu = NonNullable<ResultOf<typeof facilityMenus>['facilityMenus']>[number];
export type MainCategory = NonNullable<FacilityMenu['mainCategories']>[number];
export type SubCategory = NonNullable<MainCategory['subCategories']>[number];
export type Course = NonNullable<SubCategory['courses']>[number];

/** Returns the menus of a restaurant. `restaurantId` is the facility's `id`. */
export function useGetMenus({
  parkCodeOverride: parkCode,
  restaurantId,
}: {
  parkCodeOverride: string;
  restaurantId?: string | null;
}) {
  const { cultureCode } = useCulture();
  const vegetarian = useText()('app.menu.vega');
  return useParkQuery({
    cacheKey: 'getmenus',
    query: facilityMenus,
    outputKey: 'facilityMenus',
    variables: {
      parkCode,
      cultureCode: cultureCode ?? '',
      restaurantId: restaurantId ?? '',
    },
    // The footers explain the symbol for vegetarian dishes. Their titles are replaced with a text
    // in the guest's language, because the service returns them only in Dutch.
    read: menus =>
      (menus ?? []).map(menu => ({
        ...menu,
        mainCategories: (menu.mainCategories ?? []).map(category => ({
          ...category,
          footers: (category.footers ?? []).map(footer => ({ ...footer, title: vegetarian })),
        })),
      })),
    options: { enabled: Boolean(restaurantId) },
  });
}
