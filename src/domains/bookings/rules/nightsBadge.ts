/**
 * Splits the badge's message into the lines above and below the number of nights. The line "*{0}*"
 * stands for the number, and "{1}" for the word "nights". Their order depends on the language.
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
