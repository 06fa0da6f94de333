import { hyphenate } from './hyphens';

test.each([
  ['Zandverstuiving Het Lange Duin', 'Zand-ver-stui-ving Het Lange Duin'],
  ['Baumwipfelpfad Veldrode', 'Baum-wi-pfel-pfad Veldrode'],
  ['Aussichtspunkt', 'Aussichts-punkt'],
  ['Speelboerderij Klaver', 'Speel-boer-derij Klaver'],
  ['Les jardins du château', 'Les jardins du château'],
])('hyphenates “%s” as “%s”', (text, broken) => {
  expect(hyphenate(text).replaceAll('\u00ad', '-')).toBe(broken);
});
