import { type ComponentType, Suspense } from 'react';
import { lazyComponents } from '@/ui/lazyComponents';

/** Few days a year need any of this, so that each celebration is fetched when it begins. */
const whenNeeded = { ahead: false };
export const eggs = lazyComponents(() => import('./eggs'), whenNeeded);
export const rain = lazyComponents(() => import('./rain'), whenNeeded);
export const wishes = lazyComponents(() => import('./wishes'), whenNeeded);
export const birthday = lazyComponents(() => import('./birthday'), whenNeeded);
export const cake = lazyComponents(() => import('./cake'), whenNeeded);

/** What lies over a screen or stands in it shows nothing until it is there, and holds up nobody. */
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
