import { type ComponentType, type LazyExoticComponent, lazy } from 'react';

/**
 * A screen whose code is fetched when it first opens. Screens of one domain come from one module,
 * `import('./screens')`: code that two such modules share would land in the first load.
 */
export const lazyScreen = <Screens, Name extends keyof Screens>(
  load: () => Promise<Screens>,
  name: Name,
) =>
  lazy(async () => ({
    default: (await load())[name] as ComponentType<object>,
  })) as LazyExoticComponent<ComponentType<object>>;
