import { createContext, useContext } from 'react';

/** What is celebrated now. */
export interface Festivities {
  christmas: boolean;
  snow: boolean;
  valentine: boolean;
  easter: boolean;
  birthday: boolean;
}

export const noFestivities: Festivities = {
  christmas: false,
  snow: false,
  valentine: false,
  easter: false,
  birthday: false,
};

/** A guest whose birthday is today. */
export interface Birthday {
  name: string;
  age: number;
  birthdayGamePlayed: boolean;
}

const nothing = () => {};

/** Filled on the top floor, where bookings and parks are known. */
export const FestivityContext = createContext({
  /** The guest has switched the decorations off: `festivities` are then all false. */
  festivitiesDisabled: false,
  festivities: noFestivities,
  /** Something is celebrated, whether or not the guest wants to see it. */
  hasFestivities: false,
  /** The flags were set by hand. */
  forceFestivities: false,
  birthdays: null as Birthday[] | null,
  currentBirthday: null as Birthday | null,
  showBirthdayDecorations: false,
  ballooning: false,
  setFestivitiesDisabled: nothing as (disabled: boolean) => void,
  setFestivities: nothing as (flags: Festivities) => void,
  setForceFestivities: nothing as (on: boolean) => void,
  setBirthdays: nothing as (birthdays: Birthday[] | null) => void,
  setCurrentBirthday: nothing as (birthday: Birthday | null) => void,
  setBirthdayGamePlayed: nothing as (played: { birthday: Birthday; played: boolean }) => void,
  setBallooning: nothing as (on: boolean) => void,
});

export const useFestivities = () => useContext(FestivityContext).festivities;

/** What the guest's own icon wears while something is celebrated: the end of its name. */
export function useHat() {
  const { birthday, valentine, christmas } = useFestivities();
  if (birthday) return '-birthday';
  if (valentine) return '-valentine';
  return christmas ? '-xmas' : '';
}
