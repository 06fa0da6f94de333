import { capitalizedFirstLetter, type MessageId } from '@/i18n/texts';
import type { FacilityMenu, MainCategory } from '../data/menus';

export const hasCourses = ({ subCategories }: MainCategory) =>
  (subCategories ?? []).some(({ courses }) => courses?.length);

/** The pages of a menu. One without courses is left out, unless the menu has no other. */
export function getMenuPages({ mainCategories }: Pick<FacilityMenu, 'mainCategories'>) {
  const all = mainCategories ?? [];
  const withCourses = all.filter(hasCourses);
  return withCourses.length > 0 ? withCourses : all.slice(0, 1);
}

/** The service may send a kind of menu that no text names: it then shows as the service calls it. */
export const getMenuTitle = (text: (id: MessageId) => string, { name, type }: FacilityMenu) => {
  if (name) return capitalizedFirstLetter(name);
  const id = `app.foodmenu.overview.maincategory.${type}`;
  const title = text(id as MessageId);
  return title === id ? capitalizedFirstLetter(type) : title;
};

/** "SPAGHETTI BOLOGNESE" is what the kitchen writes. Other titles keep their capitals, as German nouns need them. */
export function inSentenceCase(title?: string | null) {
  if (!title) return '';
  return capitalizedFirstLetter(title === title.toUpperCase() ? title.toLowerCase() : title);
}
