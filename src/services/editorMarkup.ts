/** HTML names of the characters 160 to 255, in this order. */
const latin =
  'nbsp iexcl cent pound curren yen brvbar sect uml copy ordf laquo not shy reg macr deg plusmn sup2 sup3 acute micro para middot cedil sup1 ordm raquo frac14 frac12 frac34 iquest Agrave Aacute Acirc Atilde Auml Aring AElig Ccedil Egrave Eacute Ecirc Euml Igrave Iacute Icirc Iuml ETH Ntilde Ograve Oacute Ocirc Otilde Ouml times Oslash Ugrave Uacute Ucirc Uuml Yacute THORN szlig agrave aacute acirc atilde auml aring aelig ccedil egrave eacute ecirc euml igrave iacute icirc iuml eth ntilde ograve oacute ocirc otilde ouml divide oslash ugrave uacute ucirc uuml yacute thorn yuml';

const characters = new Map([
  ...latin.split(' ').map((name, index) => [name, String.fromCharCode(160 + index)] as const),
  ...Object.entries({
    ...{ amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", euro: '€', hellip: '…', bull: '•' },
    ...{ ndash: '–', mdash: '—', lsquo: '‘', rsquo: '’', sbquo: '‚', ldquo: '“', rdquo: '”' },
    ...{ bdquo: '„', lsaquo: '‹', rsaquo: '›', oelig: 'œ', OElig: 'Œ', trade: '™', rarr: '→' },
  }),
]);

function decode(entity: string, name: string) {
  if (!name.startsWith('#')) return characters.get(name) ?? entity;
  const code = Number(name.replace(/^#x/i, '0x').replace('#', ''));
  return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : entity;
}

/** Returns the label of a link, followed by the link's URL unless the label contains it. */
function writeLink(_: string, url: string, label: string) {
  const address = /^(?:https?:\/\/(?:www\.)?|mailto:|tel:)(.+?)\/?$/i.exec(url)?.[1];
  return !address || label.includes(address)
    ? label
    : `${label} (${url.replace(/^(mailto|tel):/i, '')})`;
}

/**
 * Matches HTML tags that cause a line break, such as `<br>` and `</p>`. Several tags in a row are
 * one match.
 */
const lineTags = /\s*(?:<\/?(?:br|div|h\d|li|ol|p|table|tr|ul)\b[^>]*>\s*)+/gi;

function breakLine(tags: string) {
  const isParagraph = /<\/?(h|ol|p|ul)/i.test(tags) || /<br.*<br/is.test(tags);
  return (isParagraph ? '\n\n' : '\n') + (/<li/i.test(tags) ? '• ' : '');
}

/** Converts HTML to plain text. The URL of a link follows its label. */
export function htmlToText(html: string) {
  if (!/<[a-z/!]|&#?\w+;/i.test(html)) return html;
  return html
    .replace(/<!--.*?-->/gs, '')
    .replace(/&nbsp;/g, '\u00a0')
    .replace(/<a\s[^>]*?href="([^"]*)"[^>]*>(.*?)<\/a>/gis, writeLink)
    .replace(lineTags, breakLine)
    .replace(/<\/?[a-z][a-z\d:]*(\s[^>]*)?\/?>/gi, '')
    .replace(/&(#?\w+);/g, decode)
    .trim();
}

/**
 * Converts the descriptions in a response to plain text, because the operator writes them in an
 * HTML editor. All other texts stay unchanged, because a guest may have typed them.
 */
export function cleanDescriptions<Value extends object>(response: Value): Value {
  for (const name in response) {
    const value: unknown = response[name];
    if (typeof value === 'object' && value) cleanDescriptions(value);
    else if (typeof value === 'string' && /description$/i.test(name))
      response[name] = htmlToText(value) as (typeof response)[typeof name];
  }
  return response;
}
