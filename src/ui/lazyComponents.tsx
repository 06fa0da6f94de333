import { type ComponentProps, type ComponentType, type JSX, use } from 'react';
import { createAtom } from '@/core/atom';
import { afterFirstScreen, firstScreen } from '@/platform/firstScreen';

/** Props of the component `Name` that the module exports. */
type Part<Module, Name extends keyof Module> =
  Module[Name] extends ComponentType<infer Props> ? Props : never;

/** First and longest delay before a retry, in milliseconds. */
const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 15_000;

/** True while a module that the guest needs can't be loaded. */
export const codeIsMissing = createAtom(false);

/**
 * Number of loaded modules. When this number changes, components that wait for a module re-render
 * immediately. React alone would show the loader for at least 300 ms.
 */
export const codeArrivals = createAtom(0);

/**
 * Returns whether the error means that the module couldn't be loaded. Any other error is a bug in
 * the module.
 */
const isLost = (error: unknown) => error instanceof Error && error.name === 'AsyncRequireError';

/**
 * Makes the components of a module lazy-loaded. For example, `part('Account')` of
 * `lazyComponents(() => import('./screens'))` is the component `Account` of this module.
 *
 * The module loads when the first of its components renders, or when the phone is idle after the
 * first screen. Use `{ ahead: false }` for components that few guests open: they only load when
 * needed.
 *
 * Loaded components render immediately. React's `lazy` isn't used, because it suspends every
 * component once, shows the loader for at least 300 ms, and doesn't retry.
 */
export function lazyComponents<Module extends object>(
  load: () => Promise<Module>,
  { ahead = true } = {},
) {
  const insist = async (pause = FIRST_PAUSE): Promise<Module> => {
    try {
      const module = await load();
      codeIsMissing.set(false);
      return module;
    } catch (error) {
      if (!isLost(error)) throw error;
      codeIsMissing.set(true);
      await new Promise(resolve => setTimeout(resolve, pause));
      return insist(Math.min(2 * pause, LONGEST_PAUSE));
    }
  };
  const start = () => {
    // Waits for the first screen, so that the first screen appears sooner. `firstScreen` also
    // resolves after a timeout, in case the first screen itself needs this module.
    const loading = firstScreen.then(() => insist());
    // Sets the fields that React's `use` looks for on a settled promise. The component then renders
    // without showing a loader.
    loading.then(
      value => {
        Object.assign(loading, { status: 'fulfilled', value });
        codeArrivals.set(codeArrivals.get() + 1);
      },
      () => {},
    );
    return loading;
  };
  let started: Promise<Module> | undefined;
  const fetch = () => {
    started ??= start();
    return started;
  };
  // Loads the module before the guest needs it. A failed attempt isn't repeated here, because more
  // attempts could block the other jobs of `afterFirstScreen`.
  if (ahead) afterFirstScreen(() => load().then(fetch));
  const part =
    <Name extends keyof Module>(name: Name) =>
    (props: Part<Module, Name>): JSX.Element => {
      const Component = use(fetch())[name] as ComponentType<object>;
      return <Component {...(props as ComponentProps<typeof Component>)} />;
    };
  return { part, fetch };
}
