import { useText } from '@/i18n/texts';
import { ListItems } from '@/ui/lists/ListItems';
import type { PromoServiceElement } from '../data/promoServices';
import { getDataBySubCat } from '../data/subcategories';

interface Props {
  title: string;
  elements?: PromoServiceElement[];
}

/** Lists services that guests can book on other websites. Renders nothing if there are none. */
export function PromotionList({ title, elements = [] }: Props) {
  const text = useText();
  const items = elements.map(({ subcategory, title, subtitle, image, url }, index) => {
    const standard = getDataBySubCat(subcategory ?? '', text, image);
    return {
      id: title || String(index),
      title: title || standard.name,
      subtitle: subtitle || standard.sub,
      ...(image ? { image } : { localImage: standard.imageLocal }),
      linkTo: url ?? undefined,
    };
  });
  return <ListItems title={title} items={items} />;
}
