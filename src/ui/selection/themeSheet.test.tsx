import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { APPEARANCE_MODE_PREVIOUS } from '@/core/storageKeys';
import { analytics } from '@/platform/reporting';
import { storage } from '@/platform/storage';
import { AppearanceContext, type AppearanceMode } from '../theme/appearance';
import { FestivityContext, noFestivities } from '../theme/festivities';
import { SelectThemeSheet } from './SelectThemeSheet';

const changeAppearanceMode = jest.fn();
const logEvent = jest.spyOn(analytics, 'logEvent').mockImplementation(() => {});

function Sheet({ mode, hasFestivities }: { mode?: AppearanceMode; hasFestivities: boolean }) {
  const [festivitiesDisabled, setFestivitiesDisabled] = useState(true);
  const festive = {
    festivities: noFestivities,
    festivitiesDisabled,
    setFestivitiesDisabled,
    hasFestivities,
  };
  return (
    <AppearanceContext.Provider value={{ appearanceMode: mode, changeAppearanceMode }}>
      <FestivityContext.Provider value={festive as never}>
        <SelectThemeSheet />
      </FestivityContext.Provider>
    </AppearanceContext.Provider>
  );
}

test('selecting an appearance deletes the stored one that the app would restore after Christmas', async () => {
  storage.set(APPEARANCE_MODE_PREVIOUS, 'light');
  await render(<Sheet mode="dark" hasFestivities={false} />);
  await fireEvent.press(screen.getByTestId('theme-auto'));
  expect(changeAppearanceMode).toHaveBeenCalledWith('auto');
  expect(storage.get(APPEARANCE_MODE_PREVIOUS)).toBeNull();
  expect(screen.queryByText('app.appearance.festivities.title')).toBeNull();
});

test('the festive decorations can be switched on and off', async () => {
  await render(<Sheet hasFestivities />);
  const row = screen.getByText('app.appearance.festivities.title');
  await fireEvent.press(row);
  await fireEvent.press(row);
  expect(logEvent.mock.calls.map(([, params]) => params?.toggle_status)).toEqual(['on', 'off']);
});

test.each<[AppearanceMode | undefined, number]>([
  ['light', 0],
  ['dark', 1],
  ['auto', 2],
  [undefined, 2],
])('the list of appearances marks the current one as selected: %s', async (mode, place) => {
  await render(<Sheet {...(mode && { mode })} hasFestivities={false} />);
  const rows = screen.getAllByRole('radio');
  expect(rows.map(({ props }) => props.accessibilityState?.checked)).toEqual(
    rows.map((_, index) => index === place),
  );
  changeAppearanceMode.mockClear();
  for (const row of rows) await fireEvent.press(row);
  expect(changeAppearanceMode.mock.calls).toEqual([['light'], ['dark'], ['auto']]);
});
