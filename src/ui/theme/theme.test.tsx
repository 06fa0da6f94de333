import { render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { useColorScheme } from 'react-native';
import { AppearanceContext, type AppearanceMode, useSelectedAppearanceMode } from './appearance';
import { FestivityContext, noFestivities } from './festivities';
import { ThemeProvider, useTheme } from './ThemeProvider';

jest.mock('react-native/Libraries/Utilities/useColorScheme', () => ({ default: jest.fn() }));

interface Surroundings {
  mode?: AppearanceMode;
  system?: 'dark' | 'light';
  christmas?: boolean;
  children: ReactNode;
}

function Surroundings({ mode, system, christmas = false, children }: Surroundings) {
  jest.mocked(useColorScheme).mockReturnValue(system ?? null);
  return (
    <AppearanceContext.Provider value={{ appearanceMode: mode, changeAppearanceMode() {} }}>
      <FestivityContext.Provider value={{ festivities: { ...noFestivities, christmas } } as never}>
        <ThemeProvider>{children}</ThemeProvider>
      </FestivityContext.Provider>
    </AppearanceContext.Provider>
  );
}

let seen: string[];
function Name() {
  seen.push(`${useTheme().name}, ${useSelectedAppearanceMode()}`);
  return null;
}

beforeEach(() => {
  seen = [];
});

test.each([
  ['a guest who has not selected a mode', 'TVK - Dark, dark', { system: 'dark' }],
  ['the mode "auto"', 'TVK - Dark, dark', { mode: 'auto', system: 'dark' }],
  [
    'a mode that differs from the system’s',
    'TVK - Light, light',
    { mode: 'light', system: 'dark' },
  ],
  ['the dark mode at Christmas', 'TVK - Dark Christmas, dark', { mode: 'dark', christmas: true }],
  ['the light mode at Christmas', 'TVK - Light, light', { mode: 'light', christmas: true }],
] as const)(
  'for %s, the app uses the theme and the appearance mode "%s"',
  async (_, expected, surroundings) => {
    await render(
      <Surroundings {...surroundings}>
        <Name />
      </Surroundings>,
    );
    expect(seen.at(-1)).toBe(expected);
  },
);

test('`themeOverride` changes both the theme and the appearance mode', async () => {
  await render(
    <Surroundings mode="light" christmas>
      <ThemeProvider themeOverride="dark">
        <Name />
      </ThemeProvider>
      <Name />
    </Surroundings>,
  );
  expect(seen).toEqual(['TVK - Dark Christmas, dark', 'TVK - Light, light']);
});
