import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { globalNavigationRef } from '@/core/navigation';
import { NOTIFICATION_KEY } from '@/core/storageKeys';
import { storage } from '@/platform/storage';
import {
  controls,
  fillIn,
  go,
  inputs,
  isChoice,
  open,
  readWithControls,
  type Step,
} from '../driver';
import { sentMutations, sentQueries, service, sideEffects, waitUntilIdle } from '../phone';
import { openRow, type ScreenRow, withTitle } from './rows';

/** Gives a step the name that the snapshots show for it. */
export const named = <Result>(name: string, step: () => Promise<Result>) =>
  Object.defineProperty(step, 'name', { value: name });

export const seconds = (count: number) =>
  named(`(${count} seconds)`, async () => {
    for (let second = 0; second < count; second += 2) await waitUntilIdle();
  });

/**
 * Returns a step after which no response to a mutation arrives any more. The mutation with the name
 * `spared` is an exception.
 */
export const loseResponses = (spared = '') =>
  named('(no responses)', async () => Object.assign(service, { trouble: 'lost', spared }));
export const sendResponses = named('(responses)', async () => {
  service.trouble = undefined;
});

/** Turns a wheel of the date picker by one. */
export const turn = (wheel: string) =>
  named(`(turns ${wheel})`, () =>
    fireEvent(screen.getByLabelText(wheel), 'accessibilityAction', {
      nativeEvent: { actionName: 'increment' },
    }),
  );

/** Presses a button of the alert that the app has opened last. */
export const answerAlert = (button: string) =>
  named(`(alert: ${button})`, async () => {
    const buttons = jest.mocked(Alert.alert).mock.lastCall?.[2] ?? [];
    const { onPress } = buttons.find(({ text }) => text === button) ?? {};
    if (!onPress) throw new Error(`The alert has ${buttons.map(({ text }) => text)}`);
    await act(async () => onPress());
  });

export const reopen = (route: string, params: object) =>
  named('(opens it again)', () => open(route, params));

/**
 * Returns steps that send a form, get no response, and change the form. The button is then pressed
 * twice, and the app asks each time whether to send the form again. The test answers "Cancel" and
 * then "Try again".
 */
export const sendAgain = (button: string, ...corrections: Step[]) => [
  // Drops the responses to all mutations except `blockTable`. The app sends this mutation first, to
  // hold the table until the reservation is complete.
  ...[loseResponses('blockTable'), button, ...corrections, sendResponses],
  ...[button, answerAlert('Cancel'), button, answerAlert('Try again')],
];

/**
 * Lists everything on the screen that a step can change. Leaves out the options of a radio group or
 * a wheel that aren't selected.
 */
const look = () => [
  `on ${globalNavigationRef.getCurrentRoute()?.name}`,
  ...readWithControls({ isOpenTabOnly: true }).filter(each => !isChoice(each)),
  ...inputs().flatMap(({ props }) => [
    ...(props.selectTextOnFocus ? [`${props['aria-label']} is replaced when typing`] : []),
    ...(/password/.test(props.autoComplete) && !props.secureTextEntry
      ? [`${props['aria-label']} is readable`]
      : []),
  ]),
];

const nameOf = (step: Step): string => {
  if (typeof step === 'string') return step;
  return typeof step === 'function' ? step.name : step.map(nameOf).join(': ');
};

/**
 * Takes the steps one after the other. Returns a line for each step, which says what the step has
 * changed on the screen and which calls it has caused.
 */
async function followSteps(steps: Step[]) {
  const lines: string[] = [];
  for (const step of steps) {
    const before = look();
    sideEffects.length = 0;
    await go(step);
    const isTyped = typeof step === 'object';
    if (isTyped) await waitUntilIdle();
    const now = look();
    const news = now.filter(each => !before.includes(each));
    // After typing, lists all texts and controls that have disappeared. A press can close a whole
    // screen, so after a press only disabled controls, "(off)", and selected controls, "(x)", are
    // listed.
    const gone = before.filter(
      each =>
        !now.includes(each) && (isTyped ? !each.startsWith('[') : /\(off\)$|^\(x\)/.test(each)),
    );
    const effects = [...sideEffects, ...news, ...gone.map(each => `no ${each}`)];
    lines.push(`> ${nameOf(step)}: ${effects.join(' | ')}`);
  }
  return lines;
}

/** Replaces ids, tokens and activation codes with "…", because they differ each time. */
const withoutRandomValues = (text: string) =>
  text.replace(/(session=|our account: |(?:device_id|token|code)(?:": "|:))(?!\()[\w-]+/g, '$1…');

const write = (lines: string[]) => `\n${withoutRandomValues(lines.join('\n'))}\n`;

interface StepRow extends ScreenRow {
  steps: Step[];
}

/**
 * For each row, takes the steps on a screen, and compares what each step changes with a snapshot.
 */
export function testSteps(rows: StepRow[]) {
  test.each(rows.map(withTitle))('$screen reacts to each step$condition', async row => {
    await openRow(row);
    const [route = ''] = look();
    expect(write([route, ...(await followSteps(row.steps))])).toMatchSnapshot();
  });
}

/**
 * For each row, takes the steps and compares the result with a snapshot. The snapshot contains the
 * changes after each step, the last screen, the sent requests and the new messages in the message
 * centre.
 */
export function testRequests(rows: StepRow[]) {
  test.each(rows.map(withTitle))(
    '$screen sends the same requests as in its snapshot$condition',
    async row => {
      await openRow({ ...row, route: undefined });
      sentQueries.clear();
      await open(`${row.route}`, row.params);
      sentMutations.length = 0;
      const lines = [look().join(' | '), ...(await followSteps(row.steps))];
      lines.push(
        '',
        ...look(),
        ...sentMutations.map(each => JSON.stringify(each, null, 2)),
        ...[...sentQueries].sort(),
      );
      const messages = JSON.parse(storage.get(NOTIFICATION_KEY) ?? '[]');
      // Leaves out the last message, which is the welcome message, unless it is the only one.
      for (const each of messages.slice(0, Math.max(1, messages.length - 1))) {
        const message = { ...each, createdAt: '2027-06-16T12:00:00Z' };
        await open('NotificationDetail', { message });
        lines.push('', `One of the messages (${messages.length}):`, ...look());
      }
      expect(write(lines)).toMatchSnapshot();
    },
  );
}

interface FormRow extends ScreenRow {
  form: string;
  steps?: Step[];
  /** Valid text for a field that `fillIn` fills in wrongly, such as a repeated password. */
  right?: [field: string, text: string];
}

/**
 * For each row, types an invalid text into each field of the form, and compares the errors with a
 * snapshot.
 */
export function testWrongInput(rows: FormRow[]) {
  const typeInto = async (place: number, text: string) => {
    await fireEvent.changeText(inputs()[place] as never, text);
    await fireEvent(inputs()[place] as never, 'blur', {});
    await waitUntilIdle();
  };
  test.each(rows)(
    'the form for $form shows an error when a field has wrong input',
    async ({ steps = [], right, ...row }) => {
      await openRow(row, [...steps, waitUntilIdle]);
      // Fills in the form five times, because new fields can appear each time.
      for (let time = 0; time < 5; time++) await fillIn();
      const typed = inputs().map(({ props }) => `${props.value}`);
      expect(typed.filter(text => /^A\S/.test(text))).toEqual([]);
      expect([...controls().keys()]).toContain('button Close');
      if (right) await go(right, waitUntilIdle);
      const before = look();
      const lines: string[] = [];
      for (const [place, { props }] of inputs().entries()) {
        const name = `${props['aria-label'] ?? props.testID}`;
        for (const text of ['x', '0612', 'kim@x', '']) {
          await typeInto(place, text);
          const now = look();
          const news = now.filter(each => ![...before, `[${name}: ${text}]`].includes(each));
          const gone = before.filter(
            each => each.startsWith('button ') && !now.some(one => one.startsWith(each)),
          );
          const effects = [...news, ...gone.map(each => `no ${each}`)];
          lines.push(`${name} "${text}": ${effects.join(' | ')}`);
        }
        await typeInto(place, props.value);
      }
      expect(`\n${lines.join('\n')}\n`).toMatchSnapshot();
    },
  );
}
