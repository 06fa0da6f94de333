import type { AppearanceMode } from '@/ui/theme/appearance';

interface Christmas {
  /** What the operator's settings said last, and what they say now. */
  before: boolean;
  now: boolean;
  mode: AppearanceMode | undefined;
  /** The mode to go back to; present while the app is dark for Christmas. */
  previous: string | null;
}

/** The app is dark at Christmas, and afterwards as the guest had it. Null when nothing changes. */
export function switchForChristmas({ before, now, mode, previous }: Christmas) {
  // The last answer is forgotten after a week away; the mode to go back to is not.
  const wasOn = before || previous !== null;
  if (wasOn === now) return null;
  if (now) return { mode: 'dark' as const, previous: mode ?? null };
  return { mode: (previous as AppearanceMode | null) || ('auto' as const), previous: null };
}
