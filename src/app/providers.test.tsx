import { providers } from './providers';

const names = providers.map(({ name }) => name);

/**
 * Each row contains a provider, and the providers that it uses. These must come earlier in the list
 * `providers`.
 */
test.each([
  ['TestSettingsProvider', ['CultureProvider']],
  ['UserContextProvider', ['TestSettingsProvider']],
  ['QueryClient', ['CultureProvider', 'TestSettingsProvider', 'UserContextProvider']],
  [
    'FestivityProvider',
    ['UserContextProvider', 'QueryClient', 'ParkProvider', 'AppearanceProvider'],
  ],
  ['ThemeProvider', ['AppearanceProvider', 'FestivityProvider']],
  ['PopupProvider', ['ThemeProvider']],
  ['SaltoContextProvider', ['UserContextProvider', 'ParkProvider', 'QueryClient']],
  ['LockAccessTimesProvider', ['SaltoContextProvider', 'SharedBookings', 'CultureProvider']],
  ['SharedBookings', ['SaltoContextProvider']],
  ['NavigationProvider', ['DeeplinkProvider', 'MetricsContextProvider', 'PopupProvider']],
  ['BottomSheetProvider', ['NavigationProvider', 'ThemeProvider']],
  ['BookingsOnboardingProvider', ['NavigationProvider', 'BottomSheetProvider']],
  ['IllustrationsProvider', ['AppearanceProvider', 'ThemeProvider']],
  ['SoundProvider', ['CultureProvider']],
])('the provider %s is rendered inside the providers that it uses', (inner, outer) => {
  const place = names.indexOf(inner);
  const places = outer.map(name => names.indexOf(name));
  expect(Math.min(...places)).toBeGreaterThanOrEqual(0);
  expect(Math.max(...places)).toBeLessThan(place);
});
