import { getTime } from '@/i18n/dates';
import { isDuringStay, isSameDay } from './accessWindows';

interface Booking {
  type?: string | null;
  status?: string | null;
  arrivalDate?: number | null;
  departureDate?: number | null;
}

/** By then a house has been left, whatever the reception has noted. Park time. */
const HOUSE_IS_LEFT = '12:00:00';

export const isShared = ({ type }: Booking) => type === 'META';

/** The bookings before whose houses a guest may stand now: the current ones, if there are any. */
export function getStaysOfNow<Entry extends Booking>(active: Entry[], now: number): Entry[] {
  const isLeft = ({ status, departureDate }: Entry) =>
    status === 'DEPARTED' || (isSameDay(departureDate, now) && getTime(now) >= HOUSE_IS_LEFT);
  const here = active.filter(booking => isDuringStay(booking, now));
  const staying = here.filter(booking => !isLeft(booking));
  return [staying, here, active].find(({ length }) => length > 0) ?? [];
}

/** The guest's own houses and pitches of now. One key opens them all. */
export const getOwnStays = <Entry extends Booking>(active: Entry[], now: number) =>
  getStaysOfNow(
    active.filter(booking => !isShared(booking)),
    now,
  );

/** How far the guest's own key is: its house may have a lock, and still wait for the guest or for 3 PM. */
export interface OwnKey {
  hasLock: boolean;
  opens: boolean;
}

/** The bookings whose keys may open a door now, the likeliest first. */
export function getKeyHolders<Entry extends Booking>(
  active: Entry[],
  { hasLock, opens }: OwnKey,
  now: number,
): Entry[] {
  const stays = getStaysOfNow(active, now);
  const own = stays.filter(booking => !isShared(booking));
  const shared = stays.filter(isShared);
  // Before any of the stays has begun there is nothing to miss by it.
  const ownIsFirst = opens || (hasLock && !shared.some(booking => isDuringStay(booking, now)));
  if (ownIsFirst) return [...own, ...shared];
  return shared.length > 0 ? shared : own;
}
