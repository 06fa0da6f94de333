import { act } from '@testing-library/react-native';
import { globalNavigationRef } from '@/core/navigation';
import { go, readWithControls, type Step } from '../driver';
import { comeBack, configureSandbox, restartWithoutCache, startApp, waitUntilIdle } from '../phone';

/** Opens the same screens in an app without stored responses. */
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
  /** Merged into the sandbox's data before the app starts. */
  state?: object;
  /** Steps before the change. */
  steps?: Step[];
  /** Merged into the sandbox's data while the screen is open. */
  meanwhile?: object;
  /** Next responses of the sandbox from then on. */
  responses?: object[];
  /** Steps that make the change, or after which the app has to show it. */
  act: Step[];
  /** Text or control that the app shows only after the change. */
  shows: string;
}

/**
 * Changes something and compares all open screens with those of an app that has just been started.
 * With `areForms` it checks only `shows`, because a restart would empty the forms.
 */
export function testOpenScreensUpdate(rows: Row[], { areForms = false } = {}) {
  // In the first start the modules of some screens load later than in the next ones.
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
