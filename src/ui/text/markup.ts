/** The marks that the catalogue's texts carry, taken apart. */
export interface Segment {
  text: string;
  bold: boolean;
}

const withLines = (text: string) => text.replace(/<br\s*\/?>/g, '\n');

/** *bold* and line breaks. An asterisk without a partner stays. */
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
  /** Where a press leads, outside the app. */
  url?: string;
  /** The message that a press opens. */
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
// A date with an hour behind it has as many digits.
const phone = /(?!\d{1,2}-\d{1,2}-\d{4}\b)\+?\d(?:[-\s]*\d){9}\d*/;

/** Cuts every match out of the plain stretches; links that stand already stay whole. */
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

/** Message links, web and e-mail addresses and phone numbers. */
export function findLinks(text: string): Stretch[] {
  // A message's id may look like a web address, so these links come first.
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

/** One line without marks, for a preview. */
export const getPlainText = (text: string) =>
  parseMarkup(findLinks(text).reduce((whole, { text: part }) => whole + part, ''))
    .map(segment => segment.text)
    .join('')
    .replace(/\s+/g, ' ');
