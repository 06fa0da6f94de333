import { findLinks, getPlainText, parseMarkup } from './markup';

test.each([
  ['Your stay *in one app*', ['Your stay ', '[in one app]']],
  ['*{0}*\nnights', ['[{0}]', '\nnights']],
  ['3 * 4 is twelve', ['3 * 4 is twelve']],
  ['*not\nover lines*', ['*not\nover lines*']],
  ['one<br />two<br>three', ['one\ntwo\nthree']],
  ['', []],
])('splits %j into normal and bold parts: %j', (text, drawn) => {
  expect(parseMarkup(text).map(({ text, bold }) => (bold ? `[${text}]` : text))).toEqual(drawn);
});

test.each([
  [
    'Read [why](app.messages.identification.readMore.text).',
    ['Read ', 'why → app.messages.identification.readMore.text', '.'],
  ],
  ['Two: [a](b) [c](d)', ['Two: ', 'a → b', ' ', 'c → d']],
  [
    'See https://www.tovema.example/parks/.',
    ['See ', 'tovema.example/parks → https://www.tovema.example/parks/', '.'],
  ],
  ['(www.tovema.example)', ['(', 'tovema.example → https://www.tovema.example', ')']],
  [
    'Go to lake-park.nl/map?a=1 now',
    ['Go to ', 'lake-park.nl/map?a=1 → https://lake-park.nl/map?a=1', ' now'],
  ],
  ['Mail desk@park.example!', ['Mail ', 'desk@park.example → mailto:desk@park.example', '!']],
  ['Call +31 20-123 45 67, please', ['Call ', '+31 20-123 45 67 → tel:+31201234567', ', please']],
  ['Nine digits 123 456 789 stay', ['Nine digits 123 456 789 stay']],
  ['See you on 24-12-2026 12:00', ['See you on 24-12-2026 12:00']],
  ['Open 10.00 to 18.00 h.The end', ['Open 10.00 to 18.00 h.The end']],
])('splits %j into text and links: %j', (text, links) => {
  const shown = findLinks(text).map(({ text, url, messageId }) =>
    url || messageId ? `${text} → ${url ?? messageId}` : text,
  );
  expect(shown).toEqual(links);
});

test('the preview of a text has one line and no markup', () => {
  const text = 'Show *your ID*.\n[Why is that?](app.messages.identification.readMore.text)';
  expect(getPlainText(text)).toBe('Show your ID. Why is that?');
});
