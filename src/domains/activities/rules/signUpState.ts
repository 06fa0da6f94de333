import { toISOString, toUnixNumber } from '@/app/i18n/dates';
import type { ActivityMeta } from '../data/activityMeta';

const hasZone = (text: string) => /(Z|[+-]\d\d:?\d\d)$/i.test(text);

/** A text without a zone is the parks' time. */
const toSeconds = (moment: string | number) =>
  toUnixNumber(typeof moment === 'string' && !hasZone(moment) ? toISOString(moment) : moment);

/** Guests can sign up until the activity begins. */
export const isSignUpOpen = (meta: ActivityMeta | null | undefined, now: number) =>
  Boolean(meta?.DateFrom && toSeconds(meta.DateFrom) > now);
