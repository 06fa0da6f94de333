import { useEffect } from 'react';
import { getCurrentUnix } from '@/core/clock';
import { useMinute } from '@/core/useMinute';
import type { Awaited } from '../../content/Awaited';
import { DateSelector } from '../DateSelector';
import type { BookingFormValues, FormState } from '../form';
import { type AvailableTimeslot, isStillFree } from '../slots';
import { TimeSlotSelector } from '../TimeSlotSelector';
import { StepBody } from './StepBody';

interface Props {
  title: string;
  form: FormState<BookingFormValues>;
  /** Number of days with a button of their own, including today. */
  quickDays?: number;
  /** Number of days from today that the guest can select. */
  daysAhead?: number;
  /** Time between two slots, in minutes. */
  step: number;
  hasDayParts?: boolean;
  /** The query that loads the free times of the selected day. */
  query: Awaited & { data?: readonly AvailableTimeslot[] };
}

/** Lets the guest select a day, and then one of its free times. */
export function StepDate({
  title,
  form: { values, change },
  quickDays,
  daysAhead,
  ...times
}: Props) {
  const { day, timeslot } = values;
  const available = times.query.data;
  useMinute();
  const isGone =
    timeslot !== undefined &&
    available !== undefined &&
    !isStillFree(timeslot, { available, step: times.step, now: getCurrentUnix() });
  useEffect(() => {
    if (isGone) change({ timeslot: undefined });
  }, [isGone, change]);

  return (
    <StepBody title={title}>
      <DateSelector
        showTitle={false}
        day={day}
        quickDays={quickDays}
        daysAhead={daysAhead}
        onSelect={day => change({ day, timeslot: undefined })}
      />
      {day && (
        <TimeSlotSelector
          {...times}
          available={available}
          day={day}
          timeslot={timeslot}
          onSelect={timeslot => change({ timeslot })}
        />
      )}
    </StepBody>
  );
}
