import { useText } from '@/i18n/texts';
import type { FormState } from '@/ui/booking/form';
import { StepDate } from '@/ui/booking/steps/StepDate';
import { useGetTablebookingAvailability } from '../data/tables';
import { countGuests, type TableValues } from '../rules/tables';

/** Length of a time slot, in minutes. */
const STEP = 15;

const DAYS_AHEAD = 365;

interface Props {
  form: FormState<TableValues>;
  restaurantId: string;
  quickDays?: number;
}

/** Lets the guest choose a day and a time at which a table is free. */
export function StepTableDate({ form, restaurantId, quickDays }: Props) {
  const text = useText();
  return (
    <StepDate
      title={text('app.forms.step.date.title.foodAndDrinks')}
      form={form}
      quickDays={quickDays}
      daysAhead={DAYS_AHEAD}
      step={STEP}
      hasDayParts
      query={useGetTablebookingAvailability(
        restaurantId,
        countGuests(form.values),
        form.values.day,
      )}
    />
  );
}
