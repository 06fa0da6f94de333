import { inSandbox, sandboxUrl } from '../build';

/** Values that the operator changes from afar. In the sandbox they come from the sandbox. */
type Value = string | number;

let defaults: Record<string, Value> = {};
let active: Record<string, Value> = {};
let minimumFetchInterval = 0;
let fetchedAt = Number.NEGATIVE_INFINITY;

const value = (name: string) => active[name] ?? defaults[name];

export const remoteConfig = {
  async setMinimumFetchInterval(milliseconds: number) {
    minimumFetchInterval = milliseconds;
  },
  async setDefaults(values: Record<string, Value>) {
    defaults = values;
  },
  async fetchAndActivate() {
    if (!inSandbox) return;
    if (Date.now() - fetchedAt < minimumFetchInterval) return;
    const answer = await fetch(sandboxUrl('/sandbox/config'));
    if (!answer.ok) return;
    active = await answer.json();
    fetchedAt = Date.now();
  },
  /** 0 when there is no such value. */
  getNumber: (name: string) => Number(value(name) ?? 0) || 0,
  getString: (name: string) => String(value(name) ?? ''),
};
