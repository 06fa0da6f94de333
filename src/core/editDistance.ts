/**
 * Returns how many characters must be added, removed or replaced to turn one text into the other.
 */
export function editDistance(from: string, to: string) {
  const target = [...to];
  let row = [0, ...target.map((_, index) => index + 1)];
  for (const [index, letter] of [...from].entries()) {
    const next = [index + 1];
    for (const [place, other] of target.entries()) {
      const replaced = (row[place] ?? 0) + (letter === other ? 0 : 1);
      next.push(Math.min(replaced, (row[place + 1] ?? 0) + 1, (next[place] ?? 0) + 1));
    }
    row = next;
  }
  return row.at(-1) ?? 0;
}
