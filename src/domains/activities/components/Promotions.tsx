import { Suspense } from 'react';
import { PromotionList, useGetPromoService } from '@/domains/park';
import { useText } from '@/i18n/texts';

/** What a park lets guests book elsewhere. */
export function Promotions({ parkCode }: { parkCode: string }) {
  const text = useText();
  const { data } = useGetPromoService({ parkCodeOverride: parkCode });
  return (
    <Suspense>
      <PromotionList title={text('app.promo.reservations')} elements={data?.activities} />
    </Suspense>
  );
}
