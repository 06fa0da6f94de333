import { act } from '@testing-library/react-native';
import { globalNavigationRef } from '@/core/navigation';
import { go, readWithControls, type Step } from '../driver';
import { comeBack, configureSandbox, restartWithoutCache, startApp, waitUntilIdle } from '../phone';

/** Restarts the app without its stored responses, and opens the same screens again. */
async function reopenScreens() {
  const screens = globalNavigationRef.getRootState();
  await restartWithoutCache();
  await act(async () => globalNavigationRef.resetRoot(screens as never));
  await waitUntilIdle();
  await go(comeBack);
}

interface Row {
  /** Event in the test’s title, such as "the guest checks in". */
  after: string;
  /** Name of the sample guest, "anna" by default. */
  guest?: string;
  /** Change to the sandbox's data before the app starts. It is merged into the sample data. */
  state?: object;
  /** Steps that lead to the tested screen, before anything changes. */
  steps?: Step[];
  /** Change to the sandbox's data while the screen is open. It is merged into the existing data. */
  meanwhile?: object;
  /** Responses that the sandbox sends to the next requests, after the change to its data. */
  responses?: object[];
  /**
   * Steps after which the app must show the change. If `meanwhile` is missing, these steps also
   * cause the change.
   */
  act: Step[];
  /** Text or control that the app shows only after the change. */
  shows: string;
}

/**
 * For each row, makes a change while screens are open. Then compares these screens with those of an
 * app that has just started, because both must show the same. With `areForms`, it only looks for
 * the text `shows`, because a restart would empty the forms.
 */
export function testOpenScreensUpdate(rows: Row[], { areForms = false } = {}) {
  // Starts the app once before the tests, because the modules of some screens load late in the
  // first start. The first test could then compare a screen that is still loading with a loaded
  // one.
  beforeAll(() => startApp({ guest: 'anna' }));

  test.each(rows)('all open screens are up to date after $after', async row => {
    await startApp({ guest: row.guest ?? 'anna', state: row.state });
    await go(comeBack);
    await go(...(row.steps ?? []));
    expect(readWithControls()).not.toContain(row.shows);

    await configureSandbox('state', row.meanwhile ?? {});
    for (const response of row.responses ?? []) await configureSandbox('next', response);
    await go(...row.act);
    const shown = readWithControls();
    expect(shown).toContain(row.shows);
    if (areForms) return;
    await reopenScreens();
    expect(shown).toEqual(readWithControls());
  });
}
