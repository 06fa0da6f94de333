/** Milliseconds after which nothing waits any longer: it may be what holds the first view up. */
const FIRST_SCREEN_TIMEOUT_MS = 5000;
let settle = () => {};

/** Settles when the guest sees the first screen. */
export const firstScreen = new Promise<void>(resolve => {
  const limit = setTimeout(resolve, FIRST_SCREEN_TIMEOUT_MS);
  settle = () => {
    clearTimeout(limit);
    resolve();
  };
});
export const firstScreenIsShown = () => settle();

// Safari does not tell when it is idle.
const idle = () =>
  new Promise<unknown>(resolve => (globalThis.requestIdleCallback ?? setTimeout)(resolve));

/** Milliseconds after a touch that belong to the guest alone: what it opens is still drawn, or looked at. */
const TOUCH_DELAY_MS = 1000;
let touchedAt = Number.NEGATIVE_INFINITY;
let place: { pageX: number; pageY: number } | undefined;
export const touched = (at = place) => {
  touchedAt = performance.now();
  place = at;
};

/** Where the guest has touched the window last. Not before anything was touched: the first screen follows no tap. */
export const lastTouch = () => place;

/** Settles when the last touch is over, which need not be the last one for ever. */
export async function untouched() {
  const left = touchedAt + TOUCH_DELAY_MS - performance.now();
  if (left > 0) await new Promise(resolve => setTimeout(resolve, left));
}

/** Milliseconds without a touch after which a guest only looks. */
const LOOKING = 3000;

/** Settles when the guest neither taps nor scrolls any more, however long that takes. */
async function atRest(): Promise<void> {
  const left = touchedAt + LOOKING - performance.now();
  if (left <= 0) return;
  await new Promise(resolve => setTimeout(resolve, left));
  return atRest();
}

// Phones scroll by themselves, whatever the app is doing. In a browser they share their time.
for (const move of ['wheel', 'touchmove']) {
  globalThis.addEventListener?.(move, () => touched(), { capture: true, passive: true });
}

/** One job after the other, each after that wait and while the phone has nothing to do. */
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

/** For what the first view can do without: it waits until a touch is over. */
export const afterFirstScreen = createIdleQueue(untouched);

/** For what takes long and can wait for ever: it leaves all the time to a guest who is doing something. */
export const whenIdle = createIdleQueue(atRest);
