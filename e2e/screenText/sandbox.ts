import './clock.js';
import { parentPort } from 'node:worker_threads';
import { startSandbox } from '../../sandbox/server.ts';
import { lag } from '../../sandbox/services/reservation.ts';

// Applies mutations without the usual delay, because component tests also use this sandbox. The
// delay would run in real time, but the simulated clock of these tests is faster.
Object.assign(lag, { attachReservation: 0, updateMainTenant: 0 });

// This sandbox provides only the data. The app's files come from the main sandbox of the tests, or
// from `npm run dev`.
const { url } = await startSandbox({ port: 0, metro: process.env.APP_ADDRESS });
parentPort?.postMessage(url);
