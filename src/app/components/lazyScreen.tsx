import { type ComponentType, createElement, lazy, Suspense } from 'react';

/**
 * A screen whose code is fetched when it first opens. Screens of one domain come from one module,
 * `import('./screens')`: code that two such modules share would land in the first load.
 */
export function lazyScreen<
  Screens extends Record<Name, ComponentType<never>>,
  Name extends keyof Screens & string,
>(load: () => Promise<Screens>, name: Name) {
  const Screen = lazy(async () => ({ default: (await load())[name] as ComponentType<object> }));
  return function LazyScreen(props: object) {
    return <Suspense fallback={null}>{createElement(Screen, props)}</Suspense>;
  };
}
