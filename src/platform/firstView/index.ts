/** Milliseconds after which nothing waits any longer: it may be what holds the first view up. */
const LIMIT = 5000;
let settle = () => {};

/** Settles when the guest sees the first screen. */
export const firstView = new Promise<void>(resolve => {
  const limit = setTimeout(resolve, LIMIT);
  settle = () => {
    clearTimeout(limit);
    resolve();
  };
});
export const firstViewIsShown = () => settle();

// Safari does not tell when it is idle.
const idle = () =>
  new Promise<unknown>(resolve => (globalThis.requestIdleCallback ?? setTimeout)(resolve));

/** Milliseconds after a touch that belong to the guest alone: what it opens is still drawn, or looked at. */
const REST = 1000;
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
  const left = touchedAt + REST - performance.now();
  if (left > 0) await new Promise(resolve => setTimeout(resolve, left));
}

let last: Promise<unknown> = firstView;

/**
 * For what the first view can do without: one job after the other, while the phone has nothing to do and nobody
 * touches it.
 */
export function afterFirstView(job: () => unknown) {
  last = last
    .then(untouched)
    .then(idle)
    .then(job)
    .catch(() => {});
}
