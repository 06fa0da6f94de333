import { createContext, useContext } from 'react';

/** Festivities that the app celebrates today. */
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

/**
 * Festivities that the app celebrates now. The domain `festivity` provides the values, because they
 * depend on the guest's bookings and parks.
 */
export const FestivityContext = createContext({
  /** True if the guest has disabled the decorations. All `festivities` are then false. */
  festivitiesDisabled: false,
  festivities: noFestivities,
  /** True if there is a festivity today, even if the guest has disabled the decorations. */
  hasFestivities: false,
  /** True if the festivities were set in the debug menu. */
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

/**
 * Returns the suffix of the profile icon's name, which adds a hat or a heart during a festivity.
 */
export function useHat() {
  const { birthday, valentine, christmas } = useFestivities();
  if (birthday) return '-birthday';
  if (valentine) return '-valentine';
  return christmas ? '-xmas' : '';
}
