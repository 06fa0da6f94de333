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

let last: Promise<unknown> = firstView;

/** For what the first view can do without: one job after the other, while the phone has nothing to do. */
export function afterFirstView(job: () => unknown) {
  last = last
    .then(idle)
    .then(job)
    .catch(() => {});
}
