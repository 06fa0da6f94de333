import type { PromoCategory } from '../data/promoServices';

/** Groups the promotions of a park by the screens that show them. */
export function groupPromotions(categories: PromoCategory[]) {
  const of = (isWanted: (name: string) => boolean) =>
    categories.find(({ category }) => isWanted(category ?? ''))?.elements ?? [];
  return {
    digital: of(name => name.toLowerCase() === 'digital'),
    foodAndDrinks: of(name => name === 'fb'),
    activities: of(name => name === 'fe'),
    atThePark: of(name => name === 'park'),
  };
}
