import { createContext, type ReactNode, useContext, useEffect, useMemo } from 'react';
import { useMetrics } from '@/analytics/metrics';
import { brand, selectFor } from '@/core/brand';
import { useSystemScheme } from '@/platform/colorScheme';
import { AppearanceContext, type AppearanceMode, useChangeAppearanceMode } from './appearance';
import { useFestivities } from './festivities';
import { chooseTheme, type Theme, themes } from './themes';

const light = themes['TVK - Light'];

export const ThemeContext = createContext({ theme: light });

export const useTheme = () => useContext(ThemeContext).theme;

/**
 * Provides a function that returns the theme for any appearance mode. Despite the context's name,
 * the function doesn't change the theme.
 */
export const ThemeContextUpdater = createContext({
  getThemeFromConfig: (_mode?: AppearanceMode): Theme => light,
});

interface Props {
  children: ReactNode;
  /** Appearance mode of the children. It replaces the mode that the guest has selected. */
  themeOverride?: AppearanceMode;
}

export function ThemeProvider({ children, themeOverride }: Props) {
  const appearance = useChangeAppearanceMode();
  const { christmas } = useFestivities();
  const { setUserProperty } = useMetrics();
  const system = useSystemScheme();
  const mode = themeOverride || appearance.appearanceMode || system;

  const updater = useMemo(
    () => ({
      getThemeFromConfig(mode?: AppearanceMode) {
        const followsSystem = !mode || mode === 'auto';
        return chooseTheme(brand, (followsSystem ? system : mode) === 'dark', christmas);
      },
    }),
    [system, christmas],
  );
  const theme = updater.getThemeFromConfig(mode);
  const value = useMemo(() => ({ theme }), [theme]);

  // Some components read the appearance mode and not the theme, so `themeOverride` has to change
  // both.
  const ownAppearance = useMemo(
    () => (themeOverride ? { ...appearance, appearanceMode: themeOverride } : appearance),
    [appearance, themeOverride],
  );

  useEffect(() => {
    setUserProperty('appearance_mode', mode || 'auto');
  }, [mode, setUserProperty]);

  return (
    <AppearanceContext.Provider value={ownAppearance}>
      <ThemeContextUpdater.Provider value={updater}>
        <ThemeContext.Provider value={value}>{children}</ThemeContext.Provider>
      </ThemeContextUpdater.Provider>
    </AppearanceContext.Provider>
  );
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
