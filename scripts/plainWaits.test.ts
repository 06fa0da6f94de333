import { Linter } from 'eslint';

const rule = require('./plainWaits.cjs');

const config = {
  plugins: { house: { rules: { 'plain-waits': rule } } },
  rules: { 'house/plain-waits': 'error' },
} as unknown as Linter.Config;

test.each([
  ['const REST = 3; setTimeout(leave, REST);', 1],
  ['const REST = 3000; setTimeout(leave, REST);', 0],
  ['const REST = 3_000_000; const wait = () => setInterval(look, REST);', 1],
  ['within(5, call);', 1],
  ['within(5000, call);', 0],
  ['const PATIENCE = 20; until(isReady, isSlow ? PATIENCE : undefined);', 1],
  ['const STEP = 1; setTimeout(next, 3 * STEP);', 1],
  ['const STEP = 1000; setTimeout(next, 3 * STEP);', 0],
  ['setTimeout(next, text ? 500 : 0);', 0],
  ['ask({ staleTime: 120 });', 1],
  ['const REST = 30; ask({ refetchInterval: () => isMissing && REST });', 1],
  ['const REST = 30_000; ask({ refetchInterval: () => isMissing && REST });', 0],
  ['const DAY = 86_400; const end = now() + DAY;', 1],
  ['const DAY = 86_400_000; const end = now() + DAY;', 0],
  ['ask({ staleTime: 120_000, limit: 3 });', 0],
])('%s', (code, faults) => {
  expect(new Linter().verify(code, config)).toHaveLength(faults);
});
