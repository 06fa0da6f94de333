import { countAppOpen, mayAskAgain } from './reviewPrompt';

/** Starts the app at noon on the given days, and returns the days on which it asks for a review. */
function startOn(days: number[]) {
  let opens: string[] = [];
  let lastRequest: string | null = null;
  const asked: number[] = [];
  for (const day of days) {
    const now = new Date(2027, 5, 1 + day, 12, day);
    const start = countAppOpen(opens, now);
    opens = start.opens;
    if (!start.asks || !mayAskAgain(lastRequest, now)) continue;
    lastRequest = now.toString();
    asked.push(day);
  }
  return { asked, counted: opens.length };
}

test.each([
  ['at the fourth start within a week', [0, 1, 2, 3, 4], [3], 5],
  ['never when the app starts rarely', [0, 5, 9, 10], [], 4],
  ['never when the count starts again', [0, 1, 2, 15], [], 1],
  ['again after two weeks or more', [0, 0, 0, 0, 13, 14, 15, 15, 15, 15, 16], [0, 15], 5],
])('asks for a review %s', (_, days, asked, counted) => {
  expect(startOn(days)).toEqual({ asked, counted });
});
