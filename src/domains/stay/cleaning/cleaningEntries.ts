/** How far one booking's guests are with cleaning up. */
export interface CleaningChecklistEntry {
  reference: string;
  /** In the order in which they were ticked. */
  checked: string[];
  /** The guests have said that they are done. */
  completed: boolean;
}

type List = CleaningChecklistEntry[];

export const entryOf = (list: List, reference: string): CleaningChecklistEntry =>
  list.find(entry => entry.reference === reference) ?? { reference, checked: [], completed: false };

/** The booking that was changed last stands last. */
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

/** What an earlier run has stored. Whatever can't be read counts as nothing. */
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
