import type { AppearanceMode } from '@/ui/theme/appearance';

interface Christmas {
  /** Whether it was Christmas according to the previous settings, and whether it is now. */
  before: boolean;
  now: boolean;
  mode: AppearanceMode | undefined;
  /** Appearance mode before Christmas, or null if the app hasn’t switched to dark mode. */
  previous: string | null;
}

/** Returns the new appearance when Christmas starts or ends, or null if nothing changes. */
export function switchForChristmas({ before, now, mode, previous }: Christmas) {
  // Checks `previous` too, because `before` is false if the cached settings have expired. The app
  // stores `previous` when it switches to dark mode at Christmas.
  const wasOn = before || previous !== null;
  if (wasOn === now) return null;
  if (now) return { mode: 'dark' as const, previous: mode ?? null };
  return { mode: (previous as AppearanceMode | null) || ('auto' as const), previous: null };
}
