import type { Birthday, Festivities } from '@/ui/theme/festivities';

type Flags = { [Name in keyof Festivities]?: boolean | null } | null | undefined;

interface Sources {
  /**
   * Park of the guest’s booking. When it is loaded, its festivities replace those in `appSettings`.
   */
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

/**
 * Returns the people whose birthday the app celebrates: all guests of the current booking, or the
 * lead guest of the last booking if there is no current one.
 */
export function getParty(current?: Party | null, last?: Party | null): Person[] {
  const mainTenant = current?.mainTenant ?? last?.mainTenant;
  if (!mainTenant) return [];
  return [mainTenant, ...(current?.travelCompanions ?? [])];
}
