import { type ComponentType, Suspense } from 'react';
import { lazyComponents } from '@/ui/lazyComponents';

/**
 * Loads the code of a celebration only when it is needed, because there are few celebrations in a
 * year.
 */
const whenNeeded = { ahead: false };
export const eggs = lazyComponents(() => import('./eggs'), whenNeeded);
export const rain = lazyComponents(() => import('./rain'), whenNeeded);
export const wishes = lazyComponents(() => import('./wishes'), whenNeeded);
export const birthday = lazyComponents(() => import('./birthday'), whenNeeded);
export const cake = lazyComponents(() => import('./cake'), whenNeeded);

/** Returns a component that renders nothing until its module is loaded. */
const decoration =
  <Props extends object>(Part: ComponentType<Props>) =>
  (props: Props) => (
    <Suspense>
      <Part {...props} />
    </Suspense>
  );

export const Egg = decoration(eggs.part('Egg'));
export const EggCollection = decoration(eggs.part('EggCollection'));
export const ParticleRain = decoration(rain.part('ParticleRain'));
export const Snow = decoration(rain.part('Snow'));
export const WishingTreeBanner = decoration(wishes.part('WishingTreeBanner'));
export const Balloons = decoration(birthday.part('Balloons'));
export const BirthdayBanners = decoration(birthday.part('BirthdayBanners'));
export const BirthdayBunting = decoration(birthday.part('BirthdayBunting'));
