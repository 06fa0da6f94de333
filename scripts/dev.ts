/** Serves the web app with hot reload. Metro builds it, and the sandbox forwards it to the browser. */
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { setTimeout } from 'node:timers/promises';
import { startSandbox } from '../sandbox/server.ts';

const port = await new Promise<number>(resolve => {
  const server = createServer().listen(0, () => {
    const address = server.address();
    server.close(() => resolve(typeof address === 'object' && address ? address.port : 8081));
  });
});

const metro = spawn('expo', ['start', '--offline', '--port', String(port)], {
  stdio: ['ignore', 'inherit', 'inherit'],
  env: { ...process.env, EXPO_NO_TELEMETRY: '1' },
});
metro.on('exit', code => process.exit(code ?? 1));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => metro.kill());

const address = `http://localhost:${port}`;
while (!(await fetch(`${address}/status`).catch(() => null))) await setTimeout(200);

const { PORT = 8080, HOST } = process.env;
const { url } = await startSandbox({ port: Number(PORT), host: HOST, metro: address });
console.log(`The app runs at ${url}`);
