import type { Birthday, Festivities } from '@/ui/theme/festivities';

type Flags = { [Name in keyof Festivities]?: boolean | null } | null | undefined;

interface Sources {
  /** Where the guest stays: it decides, once its record is there. */
  park?: { festivities?: Flags } | null;
  appSettings?: { festivities?: Flags } | null;
  birthdays: Birthday[] | null;
  isTablet: boolean;
}

export function deriveFestivities(sources: Sources): Festivities {
  const { park, appSettings, birthdays, isTablet } = sources;
  const season = (park ?? appSettings)?.festivities;
  return {
    christmas: season?.christmas ?? false,
    snow: season?.snow ?? false,
    valentine: season?.valentine ?? false,
    easter: season?.easter ?? false,
    birthday: Boolean(appSettings?.festivities?.birthday && !isTablet && birthdays?.length),
  };
}

interface Person {
  firstName?: string | null;
  birthdate?: number | null;
}

interface Party {
  mainTenant?: Person | null;
  travelCompanions?: Person[] | null;
}

/** Who may have a birthday: the guests of the current booking, else whoever booked the last one. */
export function getParty(current?: Party | null, last?: Party | null): Person[] {
  const mainTenant = current?.mainTenant ?? last?.mainTenant;
  if (!mainTenant) return [];
  return [mainTenant, ...(current?.travelCompanions ?? [])];
}
