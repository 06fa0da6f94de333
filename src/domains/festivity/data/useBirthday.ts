import { useContext } from 'react';
import { FestivityContext } from '@/app/components/theme/festivities';

/** Who celebrates today, and how far the party is. */
export function useBirthday() {
  const {
    festivities,
    birthdays,
    currentBirthday,
    setCurrentBirthday,
    setBirthdayGamePlayed,
    showBirthdayDecorations,
    ballooning,
    setBallooning,
  } = useContext(FestivityContext);
  return {
    birthdays: festivities.birthday ? birthdays : null,
    currentBirthday,
    setCurrentBirthday,
    setBirthdayGamePlayed,
    showBirthdayDecorations,
    ballooning,
    setBallooning,
  };
}
