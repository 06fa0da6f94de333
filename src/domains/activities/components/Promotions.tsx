import { Suspense } from 'react';
import { PromotionList, useGetPromoService } from '@/domains/park';
import { useText } from '@/i18n/texts';

/** Lists the activities that guests can book on other websites. */
export function Promotions({ parkCode }: { parkCode: string }) {
  const text = useText();
  const { data } = useGetPromoService({ parkCodeOverride: parkCode });
  return (
    <Suspense>
      <PromotionList title={text('app.promo.reservations')} elements={data?.activities} />
    </Suspense>
  );
}
