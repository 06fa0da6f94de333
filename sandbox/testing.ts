import { startSandbox } from './server.ts';
import { lag } from './services/reservation.ts';
import { authorizeAddress, getToken, submitForm } from './signingIn.ts';

export const anna = { username: 'anna@example.org', password: 'Pa"ss\\w0rd1' };

/** Sandbox for all tests in a file. Each test has its own copy of the sample data. */
export let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let world = 0;
beforeAll(async () => {
  Object.assign(lag, { attachReservation: 0, updateMainTenant: 0 });
  sandbox = await startSandbox({ port: 0 });
});
afterAll(() => sandbox.close());
beforeEach(() => {
  world += 1;
});

export async function call(path: string, options: RequestInit = {}) {
  const headers = { ...options.headers, 'sandbox-world': `test-${world}` };
  const answer = await fetch(sandbox.url + path, { redirect: 'manual', ...options, headers });
  const text = await answer.text();
  return { status: answer.status, headers: answer.headers, text };
}

export const post = async (path: string, value: unknown, token?: string) => {
  const headers = {
    'content-type': 'application/json',
    ...(token ? { authorization: `Bearer ${token}` } : undefined),
  };
  const answer = await call(path, { method: 'POST', body: JSON.stringify(value), headers });
  return { ...answer, json: JSON.parse(answer.text) };
};

export const ask = async (service: string, query: string, variables = {}, token?: string) =>
  (await post(`/${service}/graphql`, { query, variables }, token)).json;

export const log = async () =>
  JSON.parse((await call('/sandbox/log')).text) as Record<string, unknown>[];

const send = async (address: string, record?: object) =>
  record ? (await post(address, record)).text : (await call(address)).text;

export const authorize = () => authorizeAddress(sandbox.url);
export const submit = (who: typeof anna) => submitForm(send, sandbox.url, who);
export const signIn = (who = anna) => getToken(send, sandbox.url, who);
