import { act } from '@testing-library/react-native';
import { globalNavigationRef } from '@/core/navigation';
import {
  awaitControl,
  controls,
  fillIn,
  inputs,
  isChoice,
  isDisabled,
  layOut,
  open,
  press,
  read,
  type Step,
  screensAbove,
} from '../driver';
import { service, sideEffects, waitUntilIdle } from '../phone';
import { openRow, type ScreenRow, withTitle } from './rows';

const FILL = 'filled in';

const hasSent = () => sideEffects.some(effect => effect.startsWith('sends'));

/**
 * Returns the effects of a press: calls to the phone and the service, and then the new screens, or
 * the new texts if no screen has opened.
 */
const effectsOfPress = (before: string[]) => [
  ...sideEffects,
  ...(screensAbove().length > 0 ? screensAbove() : read().filter(words => !before.includes(words))),
];

/** Closes the screens above the first one, which keeps its state. */
async function goBack() {
  const first = globalNavigationRef.getRootState()?.routes[0];
  await act(async () => globalNavigationRef.resetRoot({ routes: [first] } as never));
  await waitUntilIdle();
}

/**
 * Returns whether a press has changed only selected controls, marked "(x)", or icons, images and
 * text fields, marked "[". The test then needn't open the screen again.
 */
const isOnlySelected = (name: string, effects: string[]) =>
  controls().has(name) && effects.every(words => /^(\(x\)|\[)/.test(words));

/**
 * Keeps the first two and the last two options of a long choice, because the options between them
 * react in the same way.
 */
function withoutSimilarChoices(names: string[]) {
  const choices = names.filter(isChoice);
  return names.filter(name => {
    const place = choices.indexOf(name);
    return place < 2 || place > choices.length - 3;
  });
}

interface PressRow extends ScreenRow {
  route: string;
  /** Steps that lead from the screen `route` to the screen whose controls are pressed. */
  steps?: Step[];
  /**
   * Number of further presses that may follow the first one. With 0, the test presses only the
   * controls of the first screen. With 1, it also presses the controls that appear after a press,
   * for example in a bottom sheet.
   */
  depth?: number;
}

/**
 * Returns a text for the snapshot of a screen: its content, the effects of its controls, and the
 * effects of the controls that appear after a press. For a mutation, the text also contains what
 * the guest reads when the service rejects it and when no response arrives.
 */
async function describePresses({ steps = [], depth = 3, ...row }: PressRow) {
  let place = { name: row.route, params: row.params };
  const lines: string[] = [];
  const describe = (path: string[], name: string, effects: string[]) =>
    lines.push(`${'  '.repeat(path.length + 1)}${name}: ${effects.join(' | ') || 'nothing'}`);

  /** Opens the screen again, and presses the controls in `path` once more. */
  async function reopen(path: string[]) {
    await open(place.name, place.params);
    await layOut();
    for (const step of path) await (step === FILL ? fillIn() : press(step));
  }

  async function describeFailures(path: string[], name: string, before: string[]) {
    for (const trouble of ['refused', 'lost'] as const) {
      service.trouble = trouble;
      await reopen(path);
      await press(name);
      const effects = effectsOfPress(before).filter(effect => !effect.startsWith('sends'));
      describe([...path, name], trouble, effects);
    }
    service.trouble = undefined;
  }

  /**
   * Selects each choice, and then presses the `buttons` that were disabled before. The service
   * rejects the mutations, so that no choice changes the data for the next one.
   */
  async function sendChoices(path: string[], choices: string[], buttons: string[]) {
    service.trouble = 'refused';
    for (const choice of choices) {
      await reopen([...path, choice]);
      for (const button of buttons) {
        const control = controls().get(button);
        if (!control || isDisabled(control)) continue;
        await press(button);
        if (hasSent()) describe(path, `${choice}, ${button}`, sideEffects.slice(0, 1));
      }
    }
    service.trouble = undefined;
  }

  /**
   * Presses the controls that have appeared since the last press in `path`. `known` contains the
   * earlier controls. The controls in `disabled` are pressed later if a choice or a typed text
   * enables them.
   */
  async function pressAll(path: string[], known: string[], disabled: string[]) {
    const before = read();
    const all = [...controls().keys()];
    const own = withoutSimilarChoices(all.filter(name => !known.includes(name)));
    const waiting = [...disabled];
    let isUnchanged = true;
    for (const name of own) {
      if (!isUnchanged) await reopen(path);
      // Restarts the app if the control is missing. `reopen` isn't enough, because `BottomTabs`
      // keeps its selected tab and its open bottom sheet.
      if (!controls().has(name)) {
        await openRow(row, steps);
        await reopen(path);
      }
      if (isDisabled(await awaitControl(name))) {
        describe(path, name, ['is off']);
        waiting.push(name);
        continue;
      }
      await press(name);
      const effects = effectsOfPress(before);
      describe(path, name, effects);
      const hasOpenedScreen = screensAbove().length > 0;
      if (hasOpenedScreen) await goBack();
      isUnchanged =
        `${read()}` === `${before}` || (!hasOpenedScreen && isOnlySelected(name, effects));
      if (hasSent()) {
        await openRow(row, steps);
        await describeFailures(path, name, before);
      } else if (!isUnchanged && !hasOpenedScreen && path.length < depth) {
        await pressAll([...path, name], [...known, ...all], waiting);
      }
    }
    const buttons = waiting.filter(name => !isChoice(name));
    await sendChoices(path, own.filter(isChoice), buttons);
    await reopen(path);
    if (own.length === 0 || inputs().length === 0) return;
    await fillIn();
    const filled = read();
    for (const name of waiting.filter(
      each => controls().has(each) && !isDisabled(controls().get(each)),
    )) {
      await reopen([...path, FILL]);
      await press(name);
      describe(path, `${FILL}, ${name}`, effectsOfPress(filled));
      if (!hasSent()) continue;
      await openRow(row, steps);
      await describeFailures([...path, FILL], name, filled);
    }
  }

  await openRow(row, steps);
  if (steps.length > 0) {
    const { name, params } = globalNavigationRef.getRootState()?.routes.at(-1) ?? place;
    place = { name, params };
  }
  await reopen([]);
  // Leaves out the texts of the closed tabs if the row names a tab in `params.screen`.
  const isOpenTabOnly = Boolean(row.params && 'screen' in row.params);
  const words = read({ isOpenTabOnly });
  await pressAll([], [], []);
  return `\n${words.join('\n').replaceAll(']\n[', '] [')}\n\n${lines.join('\n')}\n`;
}

/**
 * For each row, presses every control of the screen, and then every control that has appeared after
 * a press. Compares the effects with a snapshot.
 */
export function testPresses(rows: PressRow[]) {
  const titled = rows.map(row => {
    const { screen, ...more } = withTitle(row);
    const pressed = (row.steps ?? []).filter(step => typeof step === 'string');
    return { ...more, screen: [screen, ...pressed].join(', ') };
  });
  test.each(titled)(
    '$screen reacts to each press$condition',
    async ({ screen, condition, ...row }) => {
      expect(await describePresses(row)).toMatchSnapshot();
    },
  );
}
