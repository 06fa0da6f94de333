import { cleanDescriptions, htmlToText } from './editorMarkup';

test.each([
  ['<span style="color: #333">Warm</span> <SPAN>bread</SPAN>', 'Warm bread'],
  ['One<br>two<br />\r\nthree<br/><br/>four', 'One\ntwo\nthree\n\nfour'],
  ['<p>Pool</p>\n<p>&nbsp;</p>\n<p><b>Open</b> daily</p>', 'Pool\n\nOpen daily'],
  ['Bring:<ul><li>a towel</li><li>your code</li></ul>', 'Bring:\n\n• a towel\n• your code'],
  ['Caf&eacute; &amp; bar, 9&ndash;17&nbsp;h, &#8364;&#x20;5', 'Café & bar, 9–17\u00a0h, € 5'],
  ['&lt;b&gt; &amp;lt; &unknown;', '<b> &lt; &unknown;'],
  ['<a href="https://a.example/menu">Menu</a>', 'Menu (https://a.example/menu)'],
  ['<a href="https://www.a.example/">a.example</a>', 'a.example'],
  ['<a class="b" href="mailto:desk@a.example">Mail <b>us</b></a>', 'Mail us (desk@a.example)'],
  ['<a href="#top">Up</a>', 'Up'],
])('converts %j to %j', (html, text) => {
  expect(htmlToText(html)).toBe(text);
});

test.each([
  ' *Bold*,\n[why](app.messages.why)\n\n',
  '3 < 4, I <3 you & <desk@a.example>',
  'https://a.example?a=1&copy=2',
])('doesn’t change %j', text => {
  expect(htmlToText(text)).toBe(text);
});

test('removes HTML only from descriptions, because a guest may have typed other texts', () => {
  const wish = { message: { body: 'A <b>big</b> cake &amp; tea' }, description: null };
  const pool = { name: 'A<b>C', description: '<span>Warm</span>' };
  expect(cleanDescriptions({ wish, facilities: [pool] })).toEqual({
    wish: { message: { body: 'A <b>big</b> cake &amp; tea' }, description: null },
    facilities: [{ name: 'A<b>C', description: 'Warm' }],
  });
});
