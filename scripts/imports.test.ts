import { globSync, readFileSync } from 'node:fs';
import { findForbiddenImports } from './imports.ts';

test.each([
  ['a value from above', 'src/core/a.ts', "import { b } from '@/ui/b';", 'lies higher'],
  ['a type from above', 'src/data/a.ts', "import type { B } from '@/domains/key';", 'lies higher'],
  ['a late import from above', 'src/data/a.ts', "const b = import('@/ui/b');", 'lies higher'],
  [
    'the root from a domain',
    'src/domains/key/a.ts',
    "import { b } from '@/app/start';",
    'lies higher',
  ],
  [
    "another domain's inside",
    'src/domains/key/a.ts',
    "import {\n  b,\n} from '../stay/rules/b';",
    'inside of a domain',
  ],
  [
    "a domain's inside from the root",
    'src/app/a.ts',
    "export * from '@/domains/key/b';",
    'inside of a domain',
  ],
  [
    'a native package',
    'src/session/a.ts',
    "import 'react-native-keychain';",
    'only src/platform may',
  ],
  [
    'an image library',
    'src/domains/key/a.tsx',
    "import { Image } from 'expo-image';",
    'only src/ui may',
  ],
  ['a folder without a floor', 'src/helpers/a.ts', '', 'no floor'],
])('refuses %s', (_, path, text, message) => {
  expect(findForbiddenImports({ [path]: text })).toEqual([expect.stringContaining(message)]);
});

test('names the line, and lets through what the house allows', () => {
  const files = {
    'src/domains/key/index.ts': "export { a } from './rules/a';\n",
    'src/domains/key/rules/a.ts':
      "\nimport { b } from '@/domains/stay/background';\nimport { c } from '@/core/c';\n",
    'src/domains/stay/index.ts':
      "import type { A } from '@/domains/key';\nconst load = () => import('@/domains/key');\n",
    'src/core/c.ts':
      "import { storage } from '@/platform/storage';\nimport { d } from '@/data/d';\n",
    'src/platform/storage/index.ts': "import { createMMKV } from 'react-native-mmkv';\n",
  };
  expect(findForbiddenImports(files)).toEqual([expect.stringMatching(/^src\/core\/c\.ts:2 /)]);
});

test('finds a circle, also through the half for browsers', () => {
  const files = {
    'src/platform/a/index.ts': '',
    'src/platform/a/index.web.ts': "import { b } from '../b';\n",
    'src/platform/b/index.ts': "export * from './c';\n",
    'src/platform/b/c.ts': "import { a } from '@/platform/a';\n",
  };
  expect(findForbiddenImports(files)).toEqual([
    'src/platform/b/c.ts:1 closes a circle: src/platform/a → src/platform/b → src/platform/b/c → src/platform/a',
  ]);
});

test("the app's own imports keep to the house", () => {
  const paths = ['index.ts', ...globSync('src/**/*.{ts,tsx}')];
  expect(paths.length).toBeGreaterThan(50);
  expect(
    findForbiddenImports(Object.fromEntries(paths.map(path => [path, readFileSync(path, 'utf8')]))),
  ).toEqual([]);
});
