import { type ComponentProps, type ComponentType, type JSX, use } from 'react';
import { createAtom } from '@/core/atom';
import { afterFirstScreen, firstScreen } from '@/platform/firstScreen';

/** Every component of a module, by its name. */
type Part<Module, Name extends keyof Module> =
  Module[Name] extends ComponentType<infer Props> ? Props : never;

/** Milliseconds until code is asked for again, at first and at the most. */
const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 15_000;

/** Whether what the guest waits for can't be had at the moment. */
export const codeIsMissing = createAtom(false);

/**
 * Counts the modules that have come. Whoever waits for one tries again with each: React by itself does so after all
 * that was begun meanwhile, and at the earliest when its loader has shown for 300 ms.
 */
export const codeArrivals = createAtom(0);

/** A build for browsers names its own failures so. Anything else is a fault in the code itself. */
const isLost = (error: unknown) => error instanceof Error && error.name === 'AsyncRequireError';

/**
 * Components whose code is fetched when the first of them shows, or while the phone is idle after
 * the first view. The screens of one domain come from one module, `import('./screens')`. Without a
 * connection they go on trying, and whatever stands around them shows its `Suspense` meanwhile.
 *
 * What few guests ever open says `{ ahead: false }` and is fetched only then.
 *
 * Once the code is there, each of them shows at once. React's own `lazy` lets every component wait
 * anew, keeps whatever shows meanwhile for at least 300 ms, and never tries twice.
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
    // Whatever shows up at the start, the first view comes before it.
    const loading = firstScreen.then(() => insist());
    // Where React looks for an answer that is there already.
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
  // Nobody has asked for it yet: if it fails, the next job does not wait for another try.
  if (ahead) afterFirstScreen(() => load().then(fetch));
  const part =
    <Name extends keyof Module>(name: Name) =>
    (props: Part<Module, Name>): JSX.Element => {
      const Component = use(fetch())[name] as ComponentType<object>;
      return <Component {...(props as ComponentProps<typeof Component>)} />;
    };
  return { part, fetch };
}
