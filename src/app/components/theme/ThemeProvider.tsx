import { createContext, type ReactNode, useContext, useEffect, useMemo } from 'react';
import { useMetrics } from '@/app/analytics/metrics';
import { brand, selectFor } from '@/app/core/brand';
import { useSystemScheme } from '@/platform/colorScheme';
import { type AppearanceMode, useChangeAppearanceMode } from './appearance';
import { useFestivities } from './festivities';
import { chooseTheme, type Theme, themes } from './themes';

export const ThemeContext = createContext<{ theme: Theme }>({ theme: themes['TVK - Light'] });

export const useTheme = () => useContext(ThemeContext).theme;

/** `themeOverride` keeps a screen in one mode whatever the rest of the app shows. */
export function ThemeProvider({
  children,
  themeOverride,
}: {
  children: ReactNode;
  themeOverride?: AppearanceMode;
}) {
  const { appearanceMode } = useChangeAppearanceMode();
  const { christmas } = useFestivities();
  const { setUserProperty } = useMetrics();
  const system = useSystemScheme();
  const mode = themeOverride || appearanceMode || system;
  const isDark = mode === 'dark' || ((!mode || mode === 'auto') && system === 'dark');
  const value = useMemo(
    () => ({ theme: chooseTheme(brand, isDark, christmas) }),
    [isDark, christmas],
  );

  useEffect(() => {
    setUserProperty('appearance_mode', mode ?? 'auto');
  }, [mode, setUserProperty]);

  return <ThemeContext.Provider value={value}>{children}</ThemeContext.Provider>;
}

export function useBrand() {
  const { type } = useTheme();
  return useMemo(
    () => ({
      brand: type,
      TVK: type === 'TVK',
      ORX: type === 'ORX',
      brandSelect: <T,>(values: { TVK: T; ORX?: T | null }): T => selectFor(type, values),
    }),
    [type],
  );
}
