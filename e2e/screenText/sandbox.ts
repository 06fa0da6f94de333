import './clock.js';
import { parentPort } from 'node:worker_threads';
import { startSandbox } from '../../sandbox/server.ts';
import { lag } from '../../sandbox/services/reservation.ts';

// Mutations take effect immediately, because the simulated clock of a component test can be ahead
// of this one.
Object.assign(lag, { attachReservation: 0, updateMainTenant: 0 });

// The app's files come from the main sandbox of the tests, or from `npm run dev`.
const { url } = await startSandbox({ port: 0, metro: process.env.APP_ADDRESS });
parentPort?.postMessage(url);
