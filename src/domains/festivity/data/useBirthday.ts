import { useContext } from 'react';
import { FestivityContext } from '@/ui/theme/festivities';

/** Who celebrates today, and how far the party is. */
export function useBirthday() {
  const context = useContext(FestivityContext);
  return { ...context, birthdays: context.festivities.birthday ? context.birthdays : null };
}
