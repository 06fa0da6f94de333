/**
 * Longest time for which deferred jobs wait for the first screen, in milliseconds. They then start
 * anyway, because the first screen may itself be waiting for one of them.
 */
const FIRST_SCREEN_TIMEOUT_MS = 5000;
let settle = () => {};

/** Resolves when the first screen is visible, or after `FIRST_SCREEN_TIMEOUT_MS` milliseconds. */
export const firstScreen = new Promise<void>(resolve => {
  const limit = setTimeout(resolve, FIRST_SCREEN_TIMEOUT_MS);
  settle = () => {
    clearTimeout(limit);
    resolve();
  };
});
export const firstScreenIsShown = () => settle();

// Waits until the app is idle. Safari has no `requestIdleCallback`, so `setTimeout` replaces it
// there.
const idle = () =>
  new Promise<unknown>(resolve => (globalThis.requestIdleCallback ?? setTimeout)(resolve));

/**
 * Time after a touch in which no deferred job starts, in milliseconds. The app may still be
 * rendering the screen that the touch has opened.
 */
const TOUCH_DELAY_MS = 1000;
let touchedAt = Number.NEGATIVE_INFINITY;
let place: { pageX: number; pageY: number } | undefined;
export const touched = (at = place) => {
  touchedAt = performance.now();
  place = at;
};

/** Returns the coordinates of the last touch, or undefined before the first one. */
export const lastTouch = () => place;

/**
 * Waits until `TOUCH_DELAY_MS` milliseconds have passed since the last touch. Another touch during
 * this time doesn’t make the wait longer.
 */
export async function untouched() {
  const left = touchedAt + TOUCH_DELAY_MS - performance.now();
  if (left > 0) await new Promise(resolve => setTimeout(resolve, left));
}

/** Time without a touch after which the guest counts as inactive, in milliseconds. */
const LOOKING = 3000;

/**
 * Waits until the guest hasn’t touched the screen for `LOOKING` milliseconds. Each new touch makes
 * the wait longer.
 */
async function atRest(): Promise<void> {
  const left = touchedAt + LOOKING - performance.now();
  if (left <= 0) return;
  await new Promise(resolve => setTimeout(resolve, left));
  return atRest();
}

// Counts scrolling as a touch in browsers, because deferred jobs would make the scrolling stutter.
// Phones scroll on a separate thread.
for (const move of ['wheel', 'touchmove']) {
  globalThis.addEventListener?.(move, () => touched(), { capture: true, passive: true });
}

/**
 * Creates a queue that runs its jobs one after the other. Before each job, the queue calls `wait`,
 * and then waits until the app is idle.
 */
function createIdleQueue(wait: () => Promise<unknown>) {
  let last: Promise<unknown> = firstScreen;
  return (job: () => unknown) => {
    last = last
      .then(wait)
      .then(idle)
      .then(job)
      .catch(() => {});
  };
}

/** Runs a job after the first screen has appeared, but not within a second after a touch. */
export const afterFirstScreen = createIdleQueue(untouched);

/** Runs a long job after the first screen has appeared, once the guest is inactive. */
export const whenIdle = createIdleQueue(atRest);
