import { screen } from '@testing-library/react-native';
import { readWithControls, type Step } from '../driver';
import { sideEffects } from '../phone';
import { openRow, type ScreenRow, withTitle } from './rows';

interface Row extends ScreenRow {
  /** Steps that lead to the tested state of the screen. */
  steps?: Step[];
}

/** Returns the URLs of the images that the backend services provide. */
const imageAddresses = () =>
  screen.container
    .queryAll(({ props }) => props.source?.[0]?.uri)
    .flatMap(({ props }) => /https:.*/.exec(props.source[0].uri) ?? []);

/**
 * Opens the screen of a row. Returns the effects of its last step, and then all texts, controls and
 * images of the screen.
 */
async function readScreen({ steps, ...row }: Row) {
  await openRow(row, steps);
  return [...(steps ? sideEffects : []), ...readWithControls(), ...imageAddresses()];
}

export function testScreens(rows: Row[]) {
  test.each(rows.map(withTitle))(
    '$screen shows the same content as its snapshot$condition',
    async row => {
      expect(`\n${(await readScreen(row)).join('\n')}\n`).toMatchSnapshot();
    },
  );
}

/**
 * Compares two lists of lines. Returns the lines that are only in `lines`, and describes those that
 * are only in `usual`. Three or more missing lines in a row are described together.
 */
function describeDifferences(lines: string[], usual: string[]) {
  const more = [...lines];
  const gaps: string[][] = [[]];
  for (const line of usual) {
    const place = more.indexOf(line);
    if (place < 0) gaps.at(-1)?.push(line);
    else {
      more.splice(place, 1);
      if (gaps.at(-1)?.length) gaps.push([]);
    }
  }
  const missing = gaps.flatMap(gap =>
    gap.length > 2
      ? `without ${gap[0]} … ${gap.at(-1)} (${gap.length} lines)`
      : gap.map(line => `without ${line}`),
  );
  return [...more, ...missing];
}

/**
 * For each guest, compares the texts of all tabs with those that Anna sees. Anna is the usual case,
 * with one accommodation.
 */
export function testTabs(rows: (Row & { when: string })[]) {
  const route = 'BottomTabs';
  let usual: string[];
  beforeAll(async () => {
    usual = await readScreen({ route, guest: 'anna' });
  });
  test('the tabs show the same content as their snapshot when the guest has one accommodation', () => {
    expect(`\n${usual.join('\n')}\n`).toMatchSnapshot();
  });
  test.each(rows)(
    'the tabs differ from those of Anna as in their snapshot when $when',
    async row => {
      const differences = describeDifferences(await readScreen({ ...row, route }), usual);
      expect(`\n${differences.join('\n')}\n`).toMatchSnapshot();
    },
  );
}
