import { Linter } from 'eslint';

const rule = require('./impureReads.cjs');

const config = {
  languageOptions: { parserOptions: { ecmaFeatures: { jsx: true } } },
  plugins: { house: { rules: { 'impure-reads': rule } } },
  rules: { 'house/impure-reads': 'error' },
} as unknown as Linter.Config;

test.each([
  [`function Banner() { return <b>{storage.get('park')}</b>; }`, 1],
  [`const Banner = () => TokenManager.hasToken() && <b />;`, 1],
  [`function useLimit() { return remoteConfig.getNumber('limit'); }`, 1],
  [`function useLimit() { return useMemo(() => remoteConfig.getNumber('limit'), []); }`, 1],
  [`function useLimit() { return useState(() => remoteConfig.getNumber('limit')); }`, 0],
  [`function Banner() { return <b onPress={() => storage.get('park')} />; }`, 0],
  [`const readPark = () => storage.get('park');`, 0],
  [`function Banner() { storage.set('park', ''); return null; }`, 0],
])('the code "%s" causes %i lint errors', (code, faults) => {
  expect(new Linter().verify(code, config)).toHaveLength(faults);
});
