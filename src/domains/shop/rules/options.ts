import type { ShopProductCombination, ShopProductOption } from '../data/catalogue';
import type { ChosenOption } from './cart';

/** The guest's choice in each option group, by the group's id. */
export type Choices = Partial<Record<number, ChosenOption>>;

/** A choice in such a group is required. */
const REQUIRED = '4';

/** In the order of the groups' ids, whichever was chosen first. */
export const getChosen = (choices: Choices) =>
  Object.values(choices).filter(choice => choice !== undefined);

export const getUnitPrice = (price: number | null | undefined, chosen: ChosenOption[]) =>
  chosen.reduce((sum, option) => sum + option.price, price ?? 0);

/** The variant that the chosen values make. Of several the last one counts: it names the most. */
export const getCombination = (
  combinations: ShopProductCombination[] | undefined,
  chosen: ChosenOption[],
) =>
  combinations?.findLast(({ attributes }) => {
    const named = chosen.filter(({ name }) => attributes?.some(each => each.name === name));
    return attributes && chosen.length > 0 && named.length >= attributes.length;
  });

/** Whether the shop can take an order for the product as it is chosen. */
export function validate(
  groups: ShopProductOption[] | undefined,
  combinations: ShopProductCombination[] | undefined,
  choices: Choices,
) {
  if (!groups) return false;
  if (groups.length > 0 && !getCombination(combinations, getChosen(choices))) return false;
  return groups.every(({ id, type }) => type !== REQUIRED || choices[id]);
}
