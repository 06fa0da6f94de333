const { once } = require('node:events');
const { request } = require('node:http');
const { Worker } = require('node:worker_threads');
const { getToken } = require('../../sandbox/signingIn');

/**
 * Starts the sandbox for component tests, on a fixed day in summer. It runs in a worker and is called with
 * Node's `http`, because `fetch` is mocked in component tests.
 */
exports.openSandbox = async () => {
  const execArgv = ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON'];
  const worker = new Worker('./e2e/screenText/sandbox.ts', { execArgv });
  const [address] = await once(worker, 'message');

  /** Sends a request to the sandbox. Each `world` has its own copy of the sample data. */
  const send = (path, { method = 'GET', headers = {}, body, world }) =>
    new Promise((resolve, reject) => {
      const options = { method, agent: false, headers: { ...headers, 'sandbox-world': world } };
      const sending = request(address + path, options, async answer => {
        let text = '';
        for await (const part of answer) text += part;
        resolve({ status: answer.statusCode, text });
      });
      sending.on('error', reject);
      sending.end(body);
    });

  return {
    address,
    send,
    close: () => worker.terminate(),

    /** Signs in a sample guest and returns the token. `name` is the start of the email address, such as "anna". */
    async signIn(name, world) {
      const guests = JSON.parse((await send('/sandbox/guests', { world })).text);
      const { email, password } = guests.find(guest => guest.email.startsWith(`${name}@`));
      const post = async (path, record) => {
        const own = path.startsWith(address) ? path.slice(address.length) : path;
        const headers = { 'content-type': 'application/json' };
        const options = record && { method: 'POST', headers, body: JSON.stringify(record) };
        return (await send(own, { ...options, world })).text;
      };
      return getToken(post, address, { username: email, password });
    },
  };
};
