import { useRef } from 'react';
import { useMetrics } from '@/analytics/metrics';
import { useText } from '@/i18n/texts';
import { showAlert } from '@/platform/alert';
import { calendar } from '@/platform/calendar';
import type { Facility } from '@/records/facilities';
import { getCalendarTime } from '../rules/calendarTimes';
import type { ParkActivity } from './activities';

/** Time between the phone's reminder and the start of the activity, in minutes. */
const REMINDER = 15;

const placeOf = (facility?: Facility) =>
  facility?.latitude
    ? `${facility.latitude}, ${facility.longitude}`
    : (facility?.name ?? undefined);

/**
 * Returns a function that adds an activity to the phone's calendar and shows the result. Until the
 * result is shown, the function ignores further calls.
 */
export function useCalendarExport({ parkCode }: { parkCode: string }) {
  const text = useText();
  const { logEvent } = useMetrics();
  const isBusy = useRef(false);

  async function save({ activityId, name, time, price }: ParkActivity, facility?: Facility) {
    const params = { parkCode, id: activityId };
    const fail = (reason: string) => {
      logEvent('AddActivityToCalendarError', { ...params, reason });
      showAlert(text('app.general.oops'), text('app.activities.addToCalendar.errorUnexpected'));
    };
    const when = time && getCalendarTime(time);
    if (!name || !when) return fail('The activity has no time that a calendar could show');
    try {
      if (!(await calendar.requestAccess())) {
        return showAlert(
          text('app.general.oops'),
          text('app.activities.addToCalendar.errorNoPermissionAfterRequest'),
        );
      }
      const id = await calendar.save({
        title: name,
        time: when,
        location: placeOf(facility),
        notes: `${text('app.general.cost')}: ${price?.description ?? ''}`,
        alarm: REMINDER,
      });
      if (!id) return fail('The calendar’s save call returned an empty result');
    } catch (failure) {
      return fail(String(failure));
    }
    showAlert(
      text('app.activities.addToCalendar.successTitle'),
      text('app.activities.addToCalendar.successText'),
    );
    logEvent('AddActivityToCalendar', params);
  }

  return async (activity: ParkActivity, facility?: Facility) => {
    if (isBusy.current) return;
    isBusy.current = true;
    await save(activity, facility).finally(() => {
      isBusy.current = false;
    });
  };
}
