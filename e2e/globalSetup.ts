import { startSandbox } from '../sandbox/server.ts';

/**
 * One sandbox serves all tests; each has a world of its own there. Who develops gives the address of
 * `npm run dev`, which shows one brand: the other's walks are skipped.
 */
export default async function start() {
  const { APP_ADDRESS } = process.env;
  if (APP_ADDRESS) {
    const brands = await fetch(`${APP_ADDRESS}/sandbox/brands`);
    process.env.APP_BRANDS = String(await brands.json());
    return;
  }
  const sandbox = await startSandbox({ port: 0 });
  process.env.APP_ADDRESS = sandbox.url;
  return sandbox.close;
}
