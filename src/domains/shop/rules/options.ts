import type { ShopProductCombination, ShopProductOption } from '../data/catalogue';
import type { ChosenOption } from './cart';

/** The chosen values, by the id of their option. */
export type Choices = Partial<Record<number, ChosenOption>>;

/** Type of an option for which the guest has to choose a value. */
const REQUIRED = '4';

/**
 * Returns the chosen values. They are sorted by the id of their option, because `Object.values`
 * sorts numeric keys.
 */
export const getChosen = (choices: Choices) =>
  Object.values(choices).filter(choice => choice !== undefined);

export const getUnitPrice = (price: number | null | undefined, chosen: ChosenOption[]) =>
  chosen.reduce((sum, option) => sum + option.price, price ?? 0);

/**
 * Returns the variant of the product with the chosen values. If the guest has chosen "large" and
 * "cheese", the variants "large" and "large, cheese" both match. The last match is returned,
 * because variants with more attributes usually come last.
 */
export const getCombination = (
  combinations: ShopProductCombination[] | undefined,
  chosen: ChosenOption[],
) =>
  combinations?.findLast(({ attributes }) => {
    const named = chosen.filter(({ name }) => attributes?.some(each => each.name === name));
    return attributes && chosen.length > 0 && named.length >= attributes.length;
  });

/** Returns whether the guest can add the product to the cart with these choices. */
export function validate(
  groups: ShopProductOption[] | undefined,
  combinations: ShopProductCombination[] | undefined,
  choices: Choices,
) {
  if (!groups) return false;
  if (groups.length > 0 && !getCombination(combinations, getChosen(choices))) return false;
  return groups.every(({ id, type }) => type !== REQUIRED || choices[id]);
}
