import { startSandbox } from '../sandbox/server.ts';

/** One sandbox serves all tests; each has a world of its own there. */
export default async function start() {
  const sandbox = await startSandbox({ port: 0 });
  process.env.APP_ADDRESS = sandbox.url;
  return sandbox.close;
}
