import './clock.js';
import { parentPort } from 'node:worker_threads';
import { startSandbox } from '../../sandbox/server.ts';
import { lag } from '../../sandbox/services/reservation.ts';

// Applies mutations without the usual delay, because component tests use this sandbox, too. Their
// simulated clock is faster than real time, so they would refetch the data too early.
Object.assign(lag, { attachReservation: 0, updateMainTenant: 0 });

// This sandbox provides only the data. It forwards requests for the app's files to `APP_ADDRESS`,
// which is the address of the tests' main sandbox or of `npm run dev`.
const { url } = await startSandbox({ port: 0, metro: process.env.APP_ADDRESS });
parentPort?.postMessage(url);
