export interface Segment {
  text: string;
  bold: boolean;
}

const withLines = (text: string) => text.replace(/<br\s*\/?>/g, '\n');

/** Splits a text into normal and `*bold*` parts. A single asterisk is part of the text. */
export function parseMarkup(text: string): Segment[] {
  return text
    .split(/(\*.*?\*)/)
    .map((part, index) =>
      index % 2
        ? { text: withLines(part.replaceAll('*', '')), bold: true }
        : { text: withLines(part), bold: false },
    )
    .filter(segment => segment.text);
}

export interface Stretch {
  text: string;
  /** URL that opens outside the app when the guest presses the link. */
  url?: string;
  /** Id of the text in the message catalogue that opens when the guest presses the link. */
  messageId?: string;
}

const messageLink = /\[([^[]*)]\(([^(^)]*)\)/;
const endings = 'com|net|org|info|eu|nl|be|de|fr|dk|lu|at|ch|uk';
const address = new RegExp(
  [
    '[\\w.+-]+@[\\w-]+(?:\\.[\\w-]+)+', // e-mail
    '(?:https?://|www\\.)[^\\s<>"]*[^\\s<>".,;:!?)\\]*\']',
    `(?:[a-z\\d][a-z\\d-]*\\.)+(?:${endings})(?![\\w-])(?:[/?#][^\\s<>"]*[^\\s<>".,;:!?)\\]*'])?`,
  ].join('|'),
  'i',
);
// Matches a phone number, but not a date with a time, which can have as many digits.
const phone = /(?!\d{1,2}-\d{1,2}-\d{4}\b)\+?\d(?:[-\s]*\d){9}\d*/;

/** Replaces all matches of the pattern with links. Existing links stay unchanged. */
const cut = (stretches: Stretch[], pattern: RegExp, link: (match: RegExpExecArray) => Stretch) =>
  stretches.flatMap(stretch => {
    if (stretch.url || stretch.messageId !== undefined) return stretch;
    const parts: Stretch[] = [];
    let rest = stretch.text;
    for (let match = pattern.exec(rest); match; match = pattern.exec(rest)) {
      parts.push({ text: rest.slice(0, match.index) }, link(match));
      rest = rest.slice(match.index + match[0].length);
    }
    return [...parts, { text: rest }].filter(part => part.text);
  });

/**
 * Splits a text into links and the text between them. Links are URLs, email addresses, phone
 * numbers and message links. A message link such as `[label](id)` opens another text from the
 * message catalogue.
 */
export function findLinks(text: string): Stretch[] {
  // Message links are found first, because a message id can look like a URL.
  const messages = cut([{ text }], messageLink, ([, label = '', id = '']) => ({
    text: label,
    messageId: id,
  }));
  const addresses = cut(messages, address, ([found]) =>
    found.includes('@') && !/^https?:/i.test(found)
      ? { text: found, url: `mailto:${found}` }
      : {
          text: found.replace(/^(https?:\/\/)?(www\.)?/i, '').replace(/\/$/, ''),
          url: /^https?:/i.test(found) ? found : `https://${found}`,
        },
  );
  return cut(addresses, phone, ([found]) => ({
    text: found,
    url: `tel:${found.replace(/[^+\d]/g, '')}`,
  }));
}

/** Returns the text on one line and without markup, for a preview. */
export const getPlainText = (text: string) =>
  parseMarkup(findLinks(text).reduce((whole, { text: part }) => whole + part, ''))
    .map(segment => segment.text)
    .join('')
    .replace(/\s+/g, ' ');
