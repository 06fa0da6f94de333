import { inSandbox, sandboxUrl } from '../build';

/** Values that the operator changes from afar. In the sandbox they come from the sandbox. */
type Value = string | number;

let defaults: Record<string, Value> = {};
let active: Record<string, Value> = {};
let minimumFetchInterval = 0;
let fetchedAt = Number.NEGATIVE_INFINITY;
let fetching: Promise<void> | null = null;
const listeners = new Set<() => void>();

const value = (name: string) => active[name] ?? defaults[name];

async function load() {
  const answer = await fetch(sandboxUrl('/sandbox/config'));
  if (!answer.ok) throw new Error(`The remote configuration answered ${answer.status}`);
  const before = JSON.stringify(active);
  active = await answer.json();
  fetchedAt = Date.now();
  if (JSON.stringify(active) === before) return;
  for (const listener of [...listeners]) listener();
}

export const remoteConfig = {
  async setMinimumFetchInterval(milliseconds: number) {
    minimumFetchInterval = milliseconds;
  },
  async setDefaults(values: Record<string, Value>) {
    defaults = values;
  },
  async fetchAndActivate() {
    if (!inSandbox || Date.now() - fetchedAt < minimumFetchInterval) return;
    fetching ??= load().finally(() => {
      fetching = null;
    });
    return fetching;
  },
  onActivated(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  /** 0 when there is no such value. */
  getNumber: (name: string) => Number(value(name) ?? 0) || 0,
  getString: (name: string) => String(value(name) ?? ''),
};
