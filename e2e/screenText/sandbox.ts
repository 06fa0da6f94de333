import './clock.js';
import { parentPort } from 'node:worker_threads';
import { startSandbox } from '../../sandbox/server.ts';
import { lag } from '../../sandbox/services/reservation.ts';

// Applies mutations without the usual delay. With the delay, component tests would refetch the data
// before the mutation is applied, because their simulated clock is faster than real time.
Object.assign(lag, { attachReservation: 0, updateMainTenant: 0 });

// Requests for the app's files are forwarded to `APP_ADDRESS`: the main sandbox of the tests, or
// `npm run dev`. This sandbox itself provides only the data.
const { url } = await startSandbox({ port: 0, metro: process.env.APP_ADDRESS });
parentPort?.postMessage(url);
