const { once } = require('node:events');
const { request } = require('node:http');
const { Worker } = require('node:worker_threads');
const { getToken } = require('../../sandbox/signingIn');

/** The sandbox on its summer's day, for component tests: React Native's own way to the network is played there. */
exports.openSandbox = async () => {
  const execArgv = ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON'];
  const worker = new Worker('./e2e/screenText/sandbox.ts', { execArgv });
  const [address] = await once(worker, 'message');

  /** Each world has services of its own, as they were at first. */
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

    /** `name` is a sample guest's, as in "anna". */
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
