import './clock.js';
import { parentPort } from 'node:worker_threads';
import { startSandbox } from '../../sandbox/server.ts';
import { lag } from '../../sandbox/services/reservation.ts';

// Component tests have a clock of their own, which may run ahead of this one.
Object.assign(lag, { attachReservation: 0, updateMainTenant: 0 });

// The app itself comes from the sandbox of all walks, or from `npm run dev`.
const { url } = await startSandbox({ port: 0, metro: process.env.APP_ADDRESS });
parentPort?.postMessage(url);
