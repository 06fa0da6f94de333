export interface CleaningChecklistEntry {
  reference: string;
  /** Ids of the checked tasks, in the order in which the guest has checked them. */
  checked: string[];
  /** True after the guest has confirmed that everything is done. */
  completed: boolean;
}

type List = CleaningChecklistEntry[];

export const entryOf = (list: List, reference: string): CleaningChecklistEntry =>
  list.find(entry => entry.reference === reference) ?? { reference, checked: [], completed: false };

/**
 * Returns the list with the changed entry of a booking. The order of the entries has no meaning.
 */
export function changeEntry(
  list: List,
  reference: string,
  change: (checked: string[]) => Omit<CleaningChecklistEntry, 'reference'>,
): List {
  const { checked } = entryOf(list, reference);
  const others = list.filter(entry => entry.reference && entry.reference !== reference);
  return [...others, { reference, ...change(checked) }];
}

export const toggle = (checked: string[], task: string) =>
  checked.includes(task) ? checked.filter(other => other !== task) : [...checked, task];

/** Reads the stored entries. Invalid ones are ignored. */
export function parseEntries(stored: string | null): List {
  try {
    const list: unknown = JSON.parse(stored ?? '[]');
    return Array.isArray(list)
      ? list.filter(entry => entry?.reference && Array.isArray(entry.checked))
      : [];
  } catch {
    return [];
  }
}
