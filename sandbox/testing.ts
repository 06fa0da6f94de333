import { buildSettings } from '../settings.ts';
import { startSandbox } from './server.ts';

const settings = buildSettings({});
export const anna = { username: 'anna@example.org', password: 'Pa"ss\\w0rd1' };

/** Each test file that imports this has a sandbox of its own, each test the samples to itself. */
export let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let world = 0;
beforeAll(async () => {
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
  const headers: Record<string, string> = token ? { authorization: `Bearer ${token}` } : {};
  const answer = await call(path, { method: 'POST', body: JSON.stringify(value), headers });
  return { ...answer, json: JSON.parse(answer.text) };
};

export const ask = async (service: string, query: string, variables = {}, token?: string) =>
  (await post(`/${service}/graphql`, { query, variables }, token)).json;

export const log = async () =>
  JSON.parse((await call('/sandbox/log')).text) as Record<string, unknown>[];

export const authorize = () =>
  `${settings.SAP_CDC_BASE_URL}/${settings.SAP_CDC_API_KEY}/authorize?client_id=${settings.SAP_CDC_CLIENT_ID}` +
  `&redirect_uri=${sandbox.url}${settings.SAP_CDC_REDIRECT_URI}` +
  `&response_type=${settings.SAP_CDC_RESPONSE_TYPE}&scope=${settings.SAP_CDC_SCOPE}`;

export const queryOf = (address: string) => address.slice(address.indexOf('?'));

/** What the sign-in page does with its form, at the address that it names. */
export async function submit(credentials: { username: string; password: string }) {
  const page = await call(authorize());
  const [, address] = /fetch\('([^']+)'/.exec(page.text) ?? [];
  return post(address + queryOf(authorize()), credentials);
}

const userToken = `query ($code: String!, $url: String!) {
  userToken(authCode: $code, redirectUrl: $url) { uuid expiryDate accessToken refreshToken }
}`;
export async function signIn(credentials = anna) {
  const { redirect } = (await submit(credentials)).json;
  const code = new URL(redirect, sandbox.url).searchParams.get('code');
  const url = sandbox.url + settings.SAP_CDC_REDIRECT_URI;
  return (await ask('identity', userToken, { code, url })).data.userToken;
}
