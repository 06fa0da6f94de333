import './clock.js';
import { parentPort } from 'node:worker_threads';
import { startSandbox } from '../../sandbox/server.ts';
import { lag } from '../../sandbox/services/reservation.ts';

// Applies mutations immediately, because component tests use this sandbox, too. Their simulated
// clock is fast, so the app would refetch the data before a delayed mutation is applied.
Object.assign(lag, { attachReservation: 0, updateMainTenant: 0 });

// This sandbox provides only the data. It forwards requests for the app's files to `APP_ADDRESS`,
// which is the address of the tests' main sandbox or of `npm run dev`.
const { url } = await startSandbox({ port: 0, metro: process.env.APP_ADDRESS });
parentPort?.postMessage(url);
