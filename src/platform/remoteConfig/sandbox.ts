import { inSandbox, sandboxUrl } from '../build';
import type { RemoteConfig, Value } from './types';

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

/**
 * Remote configuration for the web build and for builds without Firebase. It loads its values from
 * the sandbox. Builds that don’t use the sandbox only have the default values.
 */
export const sandboxConfig: RemoteConfig = {
  async setMinimumFetchInterval(milliseconds) {
    minimumFetchInterval = milliseconds;
  },
  async setDefaults(values) {
    defaults = values;
  },
  async fetchAndActivate() {
    if (!inSandbox || Date.now() - fetchedAt < minimumFetchInterval) return;
    fetching ??= load().finally(() => {
      fetching = null;
    });
    return fetching;
  },
  onActivated(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  getNumber: name => Number(value(name) ?? 0) || 0,
  getString: name => String(value(name) ?? ''),
};
