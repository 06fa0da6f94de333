import { parseArgs } from 'node:util';
import { startSandbox } from './server.ts';

const { values } = parseArgs({ options: { metro: { type: 'string' } } });
const { url } = await startSandbox({
  port: Number(process.env.PORT ?? 8080),
  metro: values.metro,
});
console.log(`The app runs at ${url}`);
