import { mayOpen } from './address';

test.each([
  ['https://www.tovema.example/nl', true],
  ['tel:+31201234567', true],
  ['whatsapp://send?phone=31612345678', true],
  ['https://example.org/?next=javascript:alert(1)', true],
  ['javascript:alert(1)', false],
  [' JavaScript:alert(1)', false],
  ['java\n\tscript:alert(1)', false],
  ['data:text/html,<script>alert(1)</script>', false],
  ['vbscript:msgbox', false],
  ['file:///data/data/com.example.tovema/files/store', false],
  ['content://com.example.tovema/keys', false],
  ['intent://scan/#Intent;scheme=zxing;end', false],
])('%j may be opened: %s', (url, allowed) => {
  expect(mayOpen(url)).toBe(allowed);
});
