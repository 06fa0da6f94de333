import { getTime } from '@/app/i18n/dates';
import { isDuringStay, isSameDay } from './accessWindows';

interface Booking {
  type?: string | null;
  arrivalDate?: number | null;
  departureDate?: number | null;
}

/** By then a house has been left, whatever the reception has noted. Park time. */
const HOUSE_IS_LEFT = '12:00:00';

export const isShared = ({ type }: Booking) => type === 'META';

/** The bookings before whose houses a guest may stand now: the current ones, if there are any. */
export function getStaysOfNow<Entry extends Booking>(active: Entry[], now: number): Entry[] {
  const isLeft = ({ departureDate }: Entry) =>
    isSameDay(departureDate, now) && getTime(now) >= HOUSE_IS_LEFT;
  const here = active.filter(booking => isDuringStay(booking, now));
  const staying = here.filter(booking => !isLeft(booking));
  return [staying, here, active].find(({ length }) => length > 0) ?? [];
}

/** The guest's own house of now. */
export const getOwnStay = <Entry extends Booking>(active: Entry[], now: number) =>
  getStaysOfNow(
    active.filter(booking => !isShared(booking)),
    now,
  )[0];

/** A shared booking's key comes first, but for a guest whose own house has a lock as well. */
export function getKeyHolder<Entry extends Booking>(
  active: Entry[],
  ownHasLock: boolean,
  now: number,
) {
  const stays = getStaysOfNow(active, now);
  const own = stays.find(booking => !isShared(booking));
  return (ownHasLock && own) || (stays.find(isShared) ?? own);
}
