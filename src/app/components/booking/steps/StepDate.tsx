import { DateSelector } from '../DateSelector';
import type { BookingValues, FormState } from '../form';
import type { AvailableTimeslot } from '../slots';
import { TimeSlotSelector } from '../TimeSlotSelector';
import { StepBody } from './StepBody';

interface Props {
  title: string;
  form: FormState<BookingValues>;
  quickDays?: number;
  /** Minutes from one time to the next. */
  step: number;
  hasDayParts?: boolean;
  /** The free times of the chosen day. */
  available?: readonly AvailableTimeslot[] | null;
  isLoading: boolean;
}

/** A day, and then a time that is free on it. */
export function StepDate({ title, form: { values, change }, quickDays, ...times }: Props) {
  const { day, timeslot } = values;
  return (
    <StepBody title={title}>
      <DateSelector
        showTitle={false}
        day={day}
        quickDays={quickDays}
        onSelect={day => change({ day, timeslot: undefined })}
      />
      {day && (
        <TimeSlotSelector
          {...times}
          day={day}
          timeslot={timeslot}
          onSelect={timeslot => change({ timeslot })}
        />
      )}
    </StepBody>
  );
}
