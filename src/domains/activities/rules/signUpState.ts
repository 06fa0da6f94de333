import { toUnixNumber } from '@/i18n/dates';
import type { ActivityMeta } from '../data/activityMeta';

/** Returns whether guests can still sign up, which is possible until the activity begins. */
export const isSignUpOpen = (meta: ActivityMeta | null | undefined, now: number) =>
  Boolean(meta?.DateFrom && toUnixNumber(meta.DateFrom) > now);
