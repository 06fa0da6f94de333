import { createContext, type ReactNode, useContext, useEffect, useMemo } from 'react';
import { useMetrics } from '@/analytics/metrics';
import { DIGITAL_CLEANING_PERSIST } from '@/core/storageKeys';
import { useStoredState } from '@/core/storedState';
import { useMessages } from '@/i18n/texts';
import { type Park, useGetPark } from '@/records/park';
import type { OfPark } from '@/records/parks';
import {
  type CleaningChecklistEntry,
  changeEntry,
  entryOf,
  parseEntries,
  toggle,
} from './cleaningEntries';

const nothing = () => {};
const none: CleaningChecklistEntry[] = [];

const ChecklistContext = createContext({
  items: none,
  checkItem: nothing as (task: string, reference: string) => void,
  checkAll: nothing as (tasks: string[], reference: string) => void,
  setCompleted: nothing as (reference: string) => void,
  /** Deletes the checked tasks of all bookings. */
  clearData: nothing,
});

/** Provides the checked cleaning tasks of each booking. */
export function CleaningChecklistProvider({ children }: { children: ReactNode }) {
  const [items = none, setItems] = useStoredState<CleaningChecklistEntry[] | undefined>(
    DIGITAL_CLEANING_PERSIST,
    parseEntries,
  );
  const operations = useMemo(() => {
    const change = (reference: string, step: Parameters<typeof changeEntry>[2]) =>
      setItems((list = none) => changeEntry(list, reference, step));
    return {
      checkItem: (task: string, reference: string) =>
        change(reference, checked => ({ checked: toggle(checked, task), completed: false })),
      checkAll: (tasks: string[], reference: string) =>
        change(reference, () => ({ checked: tasks, completed: false })),
      setCompleted: (reference: string) =>
        change(reference, checked => ({ checked, completed: true })),
      clearData: () => setItems(undefined),
    };
  }, [setItems]);

  const value = useMemo(() => ({ items, ...operations }), [items, operations]);
  return <ChecklistContext.Provider value={value}>{children}</ChecklistContext.Provider>;
}

export const useCleaningChecklists = () => useContext(ChecklistContext);

/** Returns the checked tasks of one booking, and functions to change them. */
export function useCleaningChecklist(reference = '') {
  const { items, checkItem, checkAll, setCompleted } = useCleaningChecklists();
  const { checked, completed } = entryOf(items, reference);
  return {
    checkedItems: checked,
    completed,
    checkItem: (task: string) => checkItem(task, reference),
    checkAll: (tasks: string[]) => checkAll(tasks, reference),
    setCompleted: () => setCompleted(reference),
  };
}

/** Returns the number of the given bookings whose cleaning tasks are all completed. */
export const useCompletedCleaningChecklists = (references: string[]) =>
  useCleaningChecklists().items.filter(
    ({ reference, completed }) => completed && references.includes(reference),
  ).length;

export const getTaskText = (task: string) =>
  `app.reservation.digitalCleaning.items.${task}` as 'app.reservation.digitalCleaning.items.beds';

/** Returns the park's cleaning tasks for which the app has a text. */
export function useCleaningTasks(park?: Park) {
  const messages = useMessages();
  return (park?.digitalCleaningTasks ?? []).filter(task => getTaskText(task) in messages);
}

/** Returns the cleaning tasks of a park, and logs that the guest has opened them. */
export function useDigitalCleaningItems({ parkCode }: OfPark) {
  const { logEvent } = useMetrics();
  const { data: park } = useGetPark({ parkCodeOverride: parkCode });
  const tasks = useCleaningTasks(park);
  useEffect(() => logEvent('DigitalCleaningOpen'), [logEvent]);
  return tasks;
}
