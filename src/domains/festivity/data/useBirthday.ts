import { useContext } from 'react';
import { FestivityContext } from '@/ui/theme/festivities';

/** Returns the guests whose birthday is today, and the state of their celebration. */
export function useBirthday() {
  const context = useContext(FestivityContext);
  return { ...context, birthdays: context.festivities.birthday ? context.birthdays : null };
}
