/**
 * How the web build is cut into files. The first load is what the entry imports; whatever is
 * behind an `import()` comes later. Metro leaves a file for each set of late modules that have
 * something in common, dozens of them once ten domains share one kit. Here all of that becomes a
 * single file, but for what is heavy: a library of its own weight stays with those who need it.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, relative } from 'node:path';

interface Dependency {
  absolutePath?: string;
  data: { data: { asyncType: string | null } };
}
interface Module {
  path: string;
  dependencies: Map<string, Dependency>;
  output: readonly { data: { code: string } }[];
}
type Modules = Map<string, Module>;

/** Characters of code that are worth a file of their own. */
const HEAVY = 100_000;

const sizeOf = ({ output }: Module) => output.reduce((sum, { data }) => sum + data.code.length, 0);

function importsOf({ dependencies }: Module, isLate = false): string[] {
  return [...dependencies.values()].flatMap(({ absolutePath, data }) =>
    absolutePath && data.data.asyncType === (isLate ? 'async' : null) ? [absolutePath] : [],
  );
}

/** A module with all that it imports, however indirectly. */
function withImports(modules: Modules, path: string) {
  const found = new Set([path]);
  for (const each of found) {
    const module = modules.get(each);
    if (module) for (const next of importsOf(module)) found.add(next);
  }
  return found;
}

/** Ties together what several late modules share, so that it falls into one file. */
export function gatherSharedCode(modules: Modules, entry: string) {
  const first = withImports(modules, entry);
  const late = new Set([...modules.values()].flatMap(module => importsOf(module, true)));
  const users = new Map<string, string[]>();
  for (const path of late) {
    if (first.has(path)) continue;
    for (const each of withImports(modules, path)) {
      if (!first.has(each)) users.set(each, [...(users.get(each) ?? []), path]);
    }
  }

  const groups = Map.groupBy(
    [...users.keys()].filter(path => (users.get(path)?.length ?? 0) > 1),
    path => users.get(path)?.join(),
  );
  const weigh = (paths: string[]) =>
    paths.reduce((sum, path) => sum + sizeOf(modules.get(path) as Module), 0);
  const heavy = new Set([...groups.values()].filter(paths => weigh(paths) > HEAVY).flat());
  const shared = [...groups.values()]
    .flat()
    .filter(path => withImports(modules, path).isDisjointFrom(heavy))
    .sort();

  const [hub, ...others] = shared;
  if (!hub) return;
  const tie = (from: string, to: string) =>
    modules.get(from)?.dependencies.set(`shared ${to}`, {
      absolutePath: to,
      data: { name: to, data: { key: to, asyncType: null, locs: [] } },
    } as Dependency);
  for (const path of others) tie(hub, path);
  for (const path of new Set(shared.flatMap(each => users.get(each) ?? []))) tie(path, hub);
}

export interface FirstModule {
  /** Its name in the build. */
  id: number;
  path: string;
  size: number;
  imports: string[];
}

/** Writes down what the first load holds and who asks for it, for `scripts/firstLoad.ts`. */
export function describeFirstLoad(
  modules: Modules,
  entry: string,
  idOf: (path: string) => number,
  root: string,
  file: string,
) {
  const described = [...withImports(modules, entry)].flatMap((path): FirstModule[] => {
    const module = modules.get(path);
    if (!module) return [];
    const imports = importsOf(module).map(each => relative(root, each));
    return [{ id: idOf(path), path: relative(root, path), size: sizeOf(module), imports }];
  });
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, JSON.stringify(described));
}
