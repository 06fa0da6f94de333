import { META_RESERVATIONS_KEY } from '@/core/storageKeys';
import { go, open, type Step } from '../driver';
import { june, type Start, startApp } from '../phone';

/**
 * A screen to test, and the situation in which the test opens it. Most functions in this folder
 * take a list of such rows.
 */
export interface ScreenRow extends Start {
  /**
   * Name of the screen. Without one, the test begins on the screen that the app shows after its
   * start.
   */
  route?: string;
  params?: object;
  /** Condition in the test’s title, such as "the booking is cancelled". */
  when?: string;
}

/** Returns a row that opens a tab, for example `tab('ParkTab')`. */
export const tab = (screen: string) => ({ route: 'BottomTabs', params: { screen } });

/**
 * Adds two texts for the title of the test: `screen` is the name of the screen or tab, and
 * `condition` describes the situation.
 */
export function withTitle<Row extends ScreenRow>(row: Row) {
  const { route = 'the app', params, guest } = row;
  const { when = guest && `${guest} is signed in` } = row;
  const { screen = route } = (params ?? {}) as { screen?: string };
  return { ...row, screen, condition: when ? ` when ${when}` : '' };
}

export async function openRow(row: ScreenRow, steps: Step[] = []) {
  await startApp(row);
  if (row.route) await open(row.route, row.params);
  await go(...steps);
}

/**
 * Returns stored data for the given bookings, as if a friend had shared their keys with the guest.
 * They last from 16 to 20 June.
 */
export const sharedBookings = (...references: string[]) => ({
  [META_RESERVATIONS_KEY]: JSON.stringify(
    references.map(bookingReference => ({
      bookingReference,
      arrivalDate: june(16),
      departureDate: june(20),
    })),
  ),
});

/** Changes to a sample booking, after which the guest leaves tomorrow and can already check out. */
export const leaves = {
  status: 'ARRIVED',
  holidayStarted: true,
  arrivalDate: june(13),
  departureDate: june(17),
  accommodationShouldLeaveDateTime: june(17, '10:30'),
  featuresEnabled: { checkoutNow: true },
};
