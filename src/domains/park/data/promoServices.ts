import { useParkQuery } from '@/data/parkService';
import { useCulture } from '@/i18n/CultureProvider';
import { park, type ResultOf } from '@/services/graphql';
import { groupPromotions } from '../rules/promotions';

const promoServices = park(`
  query promoServices($parkCode: String, $cultureCode: String!) {
    promoServices(parkCode: $parkCode, cultureCode: $cultureCode) {
      category
      elements { subcategory title subtitle image url }
    }
  }
`);

export type PromoCategory = NonNullable<ResultOf<typeof promoServices>['promoServices']>[number];
export type PromoServiceElement = NonNullable<PromoCategory['elements']>[number];
export type PromoServices = ReturnType<typeof groupPromotions>;

/** Returns the services that guests of a park can book on other websites. */
export function useGetPromoService({ parkCodeOverride: parkCode }: { parkCodeOverride: string }) {
  const { cultureCode } = useCulture();
  return useParkQuery({
    cacheKey: 'getpromoservices',
    query: promoServices,
    outputKey: 'promoServices',
    variables: { parkCode, cultureCode: cultureCode ?? '' },
    read(categories) {
      if (!categories) throw new Error('No data');
      return groupPromotions(categories);
    },
  });
}
