import { startSandbox } from '../sandbox/server.ts';

/**
 * Starts one sandbox for all tests. If `APP_ADDRESS` is set, the tests use the app of `npm run dev`
 * at this address instead, and skip the brands that `npm run dev` doesn't serve.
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
