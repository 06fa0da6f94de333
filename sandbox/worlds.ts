import { randomUUID } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import { cookie } from './http.ts';
import { type LockCloud, openLockCloud } from './lockCloud.ts';
import { type Samples, samples } from './samples/index.ts';

/**
 * Response that a test has prepared with `POST /sandbox/next`. The sandbox returns it for the next
 * `times` requests of this operation.
 */
export interface NextAnswer {
  operation: string;
  times: number;
  data?: unknown;
  message?: string;
  errorCode?: number;
  status?: number;
  /** Delay of the response, in milliseconds. */
  delay?: number;
}

export interface LogEntry {
  seq: number;
  at: string;
  [detail: string]: unknown;
}

/**
 * All data of the sandbox for one test. Each test has its own world, so that tests can run in
 * parallel.
 */
export interface World {
  state: Samples;
  log: LogEntry[];
  seq: number;
  next: NextAnswer[];
  accessTokens: Map<string, { email: string; since: number }>;
  /** Email address of the guest, by refresh token. */
  refreshTokens: Map<string, string>;
  /**
   * Authorisation codes that the sign-in page has issued. `reportTwice` simulates a web view that
   * reports the last page of the sign-in to the app twice.
   */
  codes: Map<string, { email: string; redirectUrl: string; reportTwice: boolean }>;
  /** Email address of the guest, by the session cookie of the sign-in page. */
  sessions: Map<string, string>;
  verifications: Map<string, { email: string; code: string; until: number; tries: number }>;
  lockCloud: LockCloud;
  /** Email address of the guest, by the token in the link for a new password. */
  passwordResets: Map<string, string>;
}

const fresh = (): Omit<World, 'seq'> => ({
  state: samples(),
  log: [],
  next: [],
  accessTokens: new Map(),
  refreshTokens: new Map(),
  codes: new Map(),
  sessions: new Map(),
  verifications: new Map(),
  passwordResets: new Map(),
  lockCloud: openLockCloud(),
});

export function openWorlds() {
  const worlds = new Map<string, World>();
  return (req: IncomingMessage): World => {
    const name = String(req.headers['sandbox-world'] ?? cookie({ req }, 'sandbox-world') ?? '1');
    const world = worlds.get(name) ?? { ...fresh(), seq: 0 };
    worlds.set(name, world);
    return world;
  };
}

/**
 * Restores the sample data and empties the log. `seq` continues, because a test can request only
 * the entries after the last `seq` that it has read.
 */
export const reset = (world: World) => void Object.assign(world, fresh());

const entriesKept = 5000;

export function record(world: World, details: Record<string, unknown>): LogEntry {
  world.seq += 1;
  const entry = { seq: world.seq, at: new Date().toISOString(), ...details };
  world.log.push(entry);
  if (world.log.length > entriesKept) world.log.shift();
  return entry;
}

/** Records an email in the log, because the sandbox sends none. */
export const mail = (world: World, to: string, content: Record<string, string>) =>
  record(world, { event: 'mail', to, ...content });

export function takeNext(world: World, operation: string): NextAnswer | undefined {
  const index = world.next.findIndex(answer => answer.operation === operation);
  const answer = world.next[index];
  if (answer && --answer.times <= 0) world.next.splice(index, 1);
  return answer;
}

export function newCode<Value>(codes: Map<string, Value>, value: Value): string {
  const code = randomUUID();
  codes.set(code, value);
  return code;
}
