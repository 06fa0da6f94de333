import { act } from '@testing-library/react-native';
import { controls, go, open, press, pressThreeTimes, read, type Step } from '../driver';
import {
  configureSandbox,
  restartWithoutCache,
  service,
  sideEffects,
  startApp,
  waitUntilIdle,
} from '../phone';
import { type ScreenRow, withTitle } from './rows';

interface QueryRow extends ScreenRow {
  route: string;
  query: string;
  /** Text that the screen shows once the query has succeeded. */
  shows: string;
}

/**
 * For each row, lets the query of a screen fail. The screen must show an error with a retry button,
 * and its content after a successful retry. The guest is Anna, unless the row names another one.
 */
export function testFailedQueries(rows: QueryRow[]) {
  test.each(rows.map(withTitle))(
    '$screen shows a retry button when the $query query fails$condition',
    async ({ route, params, query, shows, ...start }) => {
      const isShown = () => read().some(words => words.includes(shows));
      await startApp({ guest: 'anna', ...start });
      service.broken = query;
      await restartWithoutCache();
      await open(route, params);
      // Waits until the app has stopped retrying automatically. Its next refetch starts much later.
      await act(() => jest.advanceTimersByTimeAsync(5000));
      expect([isShown(), controls().has('button Try again')]).toEqual([false, true]);
      // On a screen, pressing "Close" is recorded as "goes back". A tab must not have this button,
      // so `press` must record that the button "is gone".
      await press('button Close');
      expect(sideEffects).toEqual([route === 'BottomTabs' ? 'is gone' : 'goes back']);
      service.broken = '';
      await press('button Try again');
      expect(isShown()).toBe(true);
    },
  );
}

interface MutationRow extends ScreenRow {
  route: string;
  /** Steps that open the form and fill it in. */
  steps: Step[];
  button: string;
  /** Steps that change the form after the failed attempts. */
  correction: Step[];
  /** Steps that open and fill in the same form again, after the first mutation has succeeded. */
  next?: Step[];
}

/**
 * For each row, lets a mutation fail twice, changes the form, and lets the mutation succeed. If the
 * row has `next`, a second mutation must then succeed, too.
 */
export function testFailedMutations(rows: MutationRow[]) {
  test.each(rows.map(withTitle))(
    '$screen sends a mutation once, and again after each failure$condition',
    async ({ route, params, steps, button, correction, next, ...start }) => {
      await startApp(start);
      await open(route, params);
      await go(...steps);
      const lines: string[] = [];
      const send = async (isToFail: boolean) => {
        sideEffects.length = 0;
        await (lines.length > 0 ? press : pressThreeTimes)(`button ${button}`);
        // After a lost response, the app checks for some seconds whether the mutation has
        // succeeded.
        for (let wait = 0; wait < 3; wait++) await waitUntilIdle();
        const sent = sideEffects.filter(effect => effect.startsWith('sends'));
        expect(sent).toHaveLength(1);
        expect([...sideEffects, ...read()].join().includes('didn’t work')).toBe(isToFail);
        lines.push(...sent);
      };
      service.trouble = 'lost';
      await send(true);
      service.trouble = undefined;
      // The error can be in a popup that covers the form. This popup is closed first.
      if (!controls().has(`button ${button}`)) await go('Close');
      const [, operation] = `${lines}`.split(' ');
      await configureSandbox('next', { operation, data: { success: false } });
      await send(true);
      for (const more of [correction, next]) {
        if (!more) continue;
        await go(...more);
        await send(false);
      }
      expect(`\n${lines.join('\n')}\n`).toMatchSnapshot();
    },
  );
}
