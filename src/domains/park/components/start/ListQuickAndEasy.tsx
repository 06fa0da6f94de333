import foodAndDrinks from '@/assets/images/etenendrinken.jpg';
import orlimontFoodAndDrinks from '@/assets/images/orx/etenendrinken.jpg';
import { useText } from '@/i18n/texts';
import { ListItems } from '@/ui/lists/ListItems';
import { useBrand } from '@/ui/theme/ThemeProvider';
import { useGetPromoService } from '../../data/promoServices';

/** Shows a link to a website that delivers groceries, if there is one for the park. */
export function ListQuickAndEasy({ parkCode }: { parkCode: string }) {
  const text = useText();
  const { brandSelect } = useBrand();
  const { data } = useGetPromoService({ parkCodeOverride: parkCode });
  const groceries = data?.foodAndDrinks.find(({ subcategory }) => subcategory === 'groceries');
  if (!groceries) return null;
  const { image, url } = groceries;
  const own = brandSelect({ TVK: foodAndDrinks, ORX: orlimontFoodAndDrinks });
  return (
    <ListItems
      title={text('app.quickandeasy.title')}
      items={[
        {
          id: 'groceries',
          title: text('app.quickandeasy.groceries.title'),
          subtitle: text('app.quickandeasy.groceries.subtitle'),
          ...(image ? { image } : { localImage: own }),
          linkTo: url ?? undefined,
          testId: 'groceries',
        },
      ]}
    />
  );
}
