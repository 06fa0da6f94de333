import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { useMetrics } from '@/analytics/metrics';
import { FESTIVITIES_DISABLED_KEY } from '@/core/storageKeys';
import { isOn, useStoredState } from '@/core/storedState';
import { useDeviceInfo } from '@/core/useDeviceInfo';
import { getAge, isBirthdayToday, useToday } from '@/i18n/dates';
import { storage } from '@/platform/storage';
import { useGetPark } from '@/records/park';
import { useGetReservation } from '@/records/reservation';
import type { ReservationRecord } from '@/records/reservationRecord';
import { useGetReservations } from '@/records/reservations';
import { useUser } from '@/session/userContext';
import { EggContext } from '@/ui/slots';
import {
  type Birthday,
  type Festivities,
  FestivityContext,
  noFestivities,
} from '@/ui/theme/festivities';
import { useAppSettings } from './data/appSettings';
import { useChristmasMode } from './data/useChristmasMode';
import { Egg } from './parts';
import { deriveFestivities, getParty } from './rules/festivities';

const playedKey = ({ name, age }: Pick<Birthday, 'name' | 'age'>) =>
  `birthdayGamePlayed-${name}-${age}`;
const findBirthdays = (party: ReturnType<typeof getParty>): Birthday[] =>
  party
    .filter(({ birthdate }) => isBirthdayToday(birthdate))
    .map(({ firstName, birthdate }) => {
      const birthday = { name: firstName ?? '', age: getAge(birthdate ?? 0) };
      return { ...birthday, birthdayGamePlayed: storage.get(playedKey(birthday)) === 'true' };
    });

const isSame = (a: Birthday, b: Birthday) => a.name === b.name && a.age === b.age;

/** Provides the current festivities, and whether the guest has switched them off. */
export function FestivityProvider({ children }: { children: ReactNode }) {
  const { setUserProperty } = useMetrics();
  const { isTablet } = useDeviceInfo();
  const { data: reservation } = useGetReservation({});
  const { data: bookings } = useGetReservations();
  const { data: park } = useGetPark({ parkCodeOverride: reservation?.parkCode });
  const { data: appSettings } = useAppSettings();
  useChristmasMode();

  const [festivitiesDisabled, setFestivitiesDisabled] = useStoredState(
    FESTIVITIES_DISABLED_KEY,
    isOn,
  );
  useEffect(() => {
    setUserProperty('festivities', festivitiesDisabled ? 'off' : 'on');
  }, [festivitiesDisabled, setUserProperty]);
  const [forced, setForced] = useState<Festivities | null>(null);
  const [forceFestivities, setForceFestivities] = useState(false);
  const [birthdays, setBirthdays] = useState<Birthday[] | null>(null);
  const [currentBirthday, setCurrentBirthday] = useState<Birthday | null>(null);
  const [ballooning, setBallooning] = useState(false);

  const derived = useMemo(
    () => deriveFestivities({ park, appSettings, birthdays, isTablet }),
    [park, appSettings, birthdays, isTablet],
  );
  const flags = forceFestivities && forced ? forced : derived;

  // Latest past booking. Without a current booking, demo builds celebrate the birthday of this
  // booking's lead guest. In other builds, past bookings don't contain the lead guest.
  const last = bookings?.pastBookings[0] as ReservationRecord | undefined;
  const today = useToday();
  const found = useMemo(
    () => findBirthdays(getParty(reservation, last)),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- birthdays also depend on today’s date
    [reservation, last, today],
  );
  const { token } = useUser();
  const [seen, setSeen] = useState({ found: null as Birthday[] | null, today, token });
  // Keeps the found birthdays until midnight or until the guest signs out, even if the booking can’t
  // be loaded any more.
  if (found !== seen.found || token !== seen.token) {
    setSeen({ found, today, token });
    const isOver = today !== seen.today || token !== seen.token;
    if (found.length > 0 || isOver) setBirthdays(found.length > 0 ? found : null);
  }

  const value = useMemo(
    () => ({
      festivitiesDisabled,
      festivities: festivitiesDisabled ? noFestivities : flags,
      hasFestivities: Object.values(flags).includes(true),
      forceFestivities,
      birthdays,
      currentBirthday,
      showBirthdayDecorations:
        !festivitiesDisabled && Boolean(birthdays?.some(birthday => birthday.birthdayGamePlayed)),
      ballooning,
      setFestivitiesDisabled,
      setFestivities: setForced,
      setForceFestivities,
      setBirthdays,
      setCurrentBirthday,
      setBirthdayGamePlayed({ birthday, played }: { birthday: Birthday; played: boolean }) {
        const entry = birthdays?.find(other => isSame(other, birthday));
        if (!birthdays || !entry) return;
        storage.set(playedKey(entry), String(played));
        setBirthdays(
          birthdays.map(other =>
            other === entry ? { ...entry, birthdayGamePlayed: played } : other,
          ),
        );
      },
      setBallooning,
    }),
    [
      festivitiesDisabled,
      flags,
      forceFestivities,
      birthdays,
      currentBirthday,
      ballooning,
      setFestivitiesDisabled,
    ],
  );

  return (
    <FestivityContext.Provider value={value}>
      <EggContext.Provider value={Egg}>{children}</EggContext.Provider>
    </FestivityContext.Provider>
  );
}
