import './clock.js';
import { parentPort } from 'node:worker_threads';
import { startSandbox } from '../../sandbox/server.ts';
import { lag } from '../../sandbox/services/reservation.ts';

// Applies mutations without the usual delay. Component tests also use this sandbox, and their
// simulated clock is faster than real time, so the app would refetch the data too early.
Object.assign(lag, { attachReservation: 0, updateMainTenant: 0 });

// This sandbox provides only the data. The app's files come from the main sandbox of the tests, or
// from `npm run dev`.
const { url } = await startSandbox({ port: 0, metro: process.env.APP_ADDRESS });
parentPort?.postMessage(url);
