import { capitalizedFirstLetter, type MessageId } from '@/i18n/texts';
import type { FacilityMenu, MainCategory } from '../data/menus';

export const hasCourses = ({ subCategories }: MainCategory) =>
  (subCategories ?? []).some(({ courses }) => courses?.length);

/** Returns the categories that have courses. If none has any, the result is the first category. */
export function getMenuPages({ mainCategories }: Pick<FacilityMenu, 'mainCategories'>) {
  const all = mainCategories ?? [];
  const withCourses = all.filter(hasCourses);
  return withCourses.length > 0 ? withCourses : all.slice(0, 1);
}

/**
 * Returns the menu's name or the translated name of its type. An unknown type is shown as the
 * service returns it.
 */
export const getMenuTitle = (text: (id: MessageId) => string, { name, type }: FacilityMenu) => {
  if (name) return capitalizedFirstLetter(name);
  const id = `app.foodmenu.overview.maincategory.${type}`;
  const title = text(id as MessageId);
  return title === id ? capitalizedFirstLetter(type) : title;
};

/**
 * Converts a title to sentence case if it is all capitals. Other titles stay unchanged, because
 * German nouns need their capitals.
 */
export function inSentenceCase(title?: string | null) {
  if (!title) return '';
  return capitalizedFirstLetter(title === title.toUpperCase() ? title.toLowerCase() : title);
}
