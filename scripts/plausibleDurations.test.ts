import { Linter } from 'eslint';

const rule = require('./plausibleDurations.cjs');

const config = {
  plugins: { house: { rules: { 'plausible-durations': rule } } },
  rules: { 'house/plausible-durations': 'error' },
} as unknown as Linter.Config;

test.each([
  ['const DELAY_MS = 3; setTimeout(leave, DELAY_MS);', 1],
  ['const DELAY_MS = 3000; setTimeout(leave, DELAY_MS);', 0],
  ['const DELAY_MS = 3_000_000; const wait = () => setInterval(look, DELAY_MS);', 1],
  ['withTimeout(5, call);', 1],
  ['withTimeout(5000, call);', 0],
  ['const TIMEOUT_MS = 20; until(isReady, isSlow ? TIMEOUT_MS : undefined);', 1],
  ['const STEP = 1; setTimeout(next, 3 * STEP);', 1],
  ['const STEP = 1000; setTimeout(next, 3 * STEP);', 0],
  ['setTimeout(next, text ? 500 : 0);', 0],
  ['ask({ staleTime: 120 });', 1],
  ['const DELAY_MS = 30; ask({ refetchInterval: () => isMissing && DELAY_MS });', 1],
  ['const DELAY_MS = 30_000; ask({ refetchInterval: () => isMissing && DELAY_MS });', 0],
  ['const DAY = 86_400; const end = now() + DAY;', 1],
  ['const DAY = 86_400_000; const end = now() + DAY;', 0],
  ['ask({ staleTime: 120_000, limit: 3 });', 0],
])('the code "%s" causes %i lint errors', (code, faults) => {
  expect(new Linter().verify(code, config)).toHaveLength(faults);
});
