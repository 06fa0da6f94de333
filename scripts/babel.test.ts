import { transformFileSync, transformSync } from '@babel/core';

const compile = (module: string) =>
  transformSync(`import { ask } from '${module}'; export const Label = () => <b>{ask()}</b>;`, {
    filename: 'src/Label.tsx',
    configFile: './babel.config.js',
    caller: { name: 'metro', platform: 'ios', supportsReactCompiler: true } as never,
  })?.code;

test.each([
  ['@/core/clock', false],
  ['@/i18n/dates', false],
  ['@/i18n/texts', true],
])('what %s answers is remembered by React’s compiler: %s', (module, remembered) => {
  expect(compile(module)?.includes('compiler-runtime')).toBe(remembered);
});

test('what fades out in a browser is removed from wherever it is', () => {
  const code = transformFileSync(
    'node_modules/react-native-reanimated/lib/module/layoutReanimation/web/domUtils.js',
    { configFile: './babel.config.js', caller: { name: 'metro', platform: 'web' } as never },
  )?.code;
  expect(code).toContain('child.remove()');
  expect(code).not.toContain('removeChild');
});
