import './clock.js';
import { parentPort } from 'node:worker_threads';
import { startSandbox } from '../../sandbox/server.ts';
import { lag } from '../../sandbox/services/reservation.ts';

// Applies mutations immediately instead of after a delay. Component tests use this sandbox, too,
// and their simulated clock runs ahead of the real one.
Object.assign(lag, { attachReservation: 0, updateMainTenant: 0 });

// This sandbox provides only the data. The app's files come from the main sandbox of the tests, or
// from `npm run dev`.
const { url } = await startSandbox({ port: 0, metro: process.env.APP_ADDRESS });
parentPort?.postMessage(url);
