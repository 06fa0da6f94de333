import { screen } from '@testing-library/react-native';
import { PARK_KEY } from '@/core/storageKeys';
import { press, wait } from './driver';
import { comeBack, sentQueries, setUpPhone, startApp, waitUntilIdle } from './phone';

setUpPhone();

/** Returns which lists of the selected park the app has requested since the last call. */
function takeQueries() {
  const queries = [...sentQueries]
    .join('\n')
    .match(/(?<=asks )(facilities|poi)(?= {parkCode:PKB)/g);
  sentQueries.clear();
  return queries?.sort() ?? [];
}

test('the Park tab renders and requests nothing while another tab is open', async () => {
  await startApp({ guest: 'anna', stored: { [PARK_KEY]: 'PKB' } });
  expect(screen.queryByTestId('park-scroll', { includeHiddenElements: true })).toBeNull();
  expect(takeQueries()).toEqual([]);

  await press('button Park');
  expect(takeQueries()).toEqual(['facilities', 'poi']);

  await press('button Home');
  // The responses are out of date after ten minutes, but the app must refetch them only when the
  // guest opens the Park tab.
  await wait(10)();
  await comeBack();
  await waitUntilIdle();
  expect(takeQueries()).toEqual([]);

  await press('button Park');
  expect(takeQueries()).toEqual(['facilities', 'poi']);
});
