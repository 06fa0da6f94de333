import { startSandbox } from './server.ts';

const { url } = await startSandbox({ port: Number(process.env.PORT ?? 8080) });
console.log(`The app runs at ${url}`);
