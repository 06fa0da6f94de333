import { resolve } from 'node:path';
import ts from 'typescript';
import { findLeaks } from './findLeaks.ts';

const code = `
declare const phone: {
  onMove(listener: () => void): () => void;
  addListener(listener: () => void): { remove(): void };
  ring(): void;
};
declare function useEffect(effect: () => void | (() => void)): void;
declare function setTimeout(job: () => void, delay?: number): number;
declare function setInterval(job: () => void, delay?: number): number;
declare function clearTimeout(timer?: number): void;
declare class AbortController { signal: object; abort(): void }
declare function begin(signal: object): void;
const look = () => {};

useEffect(() => phone.onMove(look));
useEffect(() => void phone.onMove(look)); // lost
useEffect(() => {
  phone.addListener(look); // lost
  const kept = phone.addListener(look);
  const timer = setTimeout(look);
  setTimeout(look); // lost
  phone.ring();
  return () => {
    kept.remove();
    clearTimeout(timer);
  };
});
useEffect(() => {
  const given = new AbortController();
  const forgotten = new AbortController(); // lost
  begin(given.signal);
  begin(forgotten.signal);
  return () => given.abort();
});
function press(rest: { current?: number }, survey: { current?: number }) {
  setTimeout(look);
  setInterval(look); // lost
  clearTimeout(rest.current);
  rest.current = setTimeout(look);
  survey.current = setTimeout(look); // lost
}
export { press };
`;

test('reports a listener or timer only when nothing stops it', () => {
  const host = ts.createCompilerHost({});
  const readReal = host.getSourceFile;
  host.getSourceFile = (path, version) =>
    path.endsWith('try.ts')
      ? ts.createSourceFile(path, code, version, true)
      : readReal(path, version);
  const program = ts.createProgram(
    [resolve('try.ts')],
    { lib: ['lib.es2022.d.ts'], types: [] },
    host,
  );
  const lost = code
    .split('\n')
    .flatMap((line, index) => (line.includes('// lost') ? [index + 1] : []));
  const found = findLeaks(program, ['try.ts']).map(place => Number(place.split(':')[1]));
  expect(found).toEqual(lost);
});
