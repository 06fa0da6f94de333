/**
 * The parts of the badge "in *05* nights". The text has three lines, and each language puts the
 * count, "*{0}*", first or in the middle; "{1}" is the word for nights.
 */
export function getNightsBadge(text: string, nights: number, word: string) {
  const lines = text.split('\n');
  const place = lines.indexOf('*{0}*');
  const join = (part: string[]) => part.join('\n').replace('{1}', () => word);
  return {
    top: join(place < 0 ? lines : lines.slice(0, place)),
    count: String(nights).padStart(2, '0'),
    bottom: place < 0 ? '' : join(lines.slice(place + 1)),
  };
}
