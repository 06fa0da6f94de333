import { useEffect } from 'react';
import type { FormState } from '@/app/components/booking/form';
import { StepDate } from '@/app/components/booking/steps/StepDate';
import { useText } from '@/app/i18n/texts';
import { useGetTableAvailability } from '../data/tables';
import { countGuests, type TableValues } from '../rules/tables';

/** Minutes from one time to the next. */
const STEP = 15;

interface Props {
  form: FormState<TableValues>;
  restaurantId: string;
  quickDays?: number;
}

/** When there is a table for them all. */
export function StepTableDate({ form, restaurantId, quickDays }: Props) {
  const text = useText();
  const { values, change } = form;
  const { day, timeslot } = values;
  const query = useGetTableAvailability(restaurantId, countGuests(values), day);

  // More guests are coming than at first, or others were faster.
  const isGone = Boolean(
    timeslot && query.data && !query.data.some(each => each.timeslot === timeslot),
  );
  useEffect(() => {
    if (isGone) change({ timeslot: undefined });
  }, [isGone, change]);

  return (
    <StepDate
      title={text('app.forms.step.date.title.foodAndDrinks')}
      form={form}
      quickDays={quickDays}
      step={STEP}
      hasDayParts
      query={query}
    />
  );
}
