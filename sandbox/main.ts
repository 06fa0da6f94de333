/*
 * Starts the sandbox server and prints the address that it returns.
 */
import { startSandbox } from './server.ts';

const { PORT = 8080, HOST } = process.env;
const { url } = await startSandbox({ port: Number(PORT), host: HOST });
console.log(`The app runs at ${url}`);
