import { useText } from '@/i18n/texts';
import type { FormState } from '@/ui/booking/form';
import { StepDate } from '@/ui/booking/steps/StepDate';
import { useGetTablebookingAvailability } from '../data/tables';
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
  return (
    <StepDate
      title={text('app.forms.step.date.title.foodAndDrinks')}
      form={form}
      quickDays={quickDays}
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
