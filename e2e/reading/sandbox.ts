import './clock.js';
import { parentPort } from 'node:worker_threads';
import { startSandbox } from '../../sandbox/server.ts';

// The app itself comes from the sandbox of all walks, or from `npm run dev`.
const { url } = await startSandbox({ port: 0, metro: process.env.APP_ADDRESS });
parentPort?.postMessage(url);
