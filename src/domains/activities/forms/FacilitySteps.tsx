import { View } from 'react-native';
import { useCulture } from '@/i18n/CultureProvider';
import { format, useText } from '@/i18n/texts';
import type { BookingFormValues, FormState } from '@/ui/booking/form';
import { NumberControl } from '@/ui/booking/NumberControl';
import { StepBody } from '@/ui/booking/steps/StepBody';
import { StepDate } from '@/ui/booking/steps/StepDate';
import { Text } from '@/ui/text/Text';
import {
  FACILITY_RESERVATION_DURATION,
  type FacilityMeta,
  useGetFacilityBookingAvailability,
} from '../data/facilityBooking';

export interface FacilityValues extends BookingFormValues {
  /**
   * Number of courts, boats or other places. The guest sees it in the form's summary, but it isn't
   * sent, because the service has no field for it.
   */
  amount: number;
}

interface AmountProps {
  form: FormState<FacilityValues>;
  meta?: FacilityMeta;
  isLoading: boolean;
  facilityName: string;
}

/** Lets the guest choose how many places of a facility to reserve. */
export function StepAmount({
  form: { values, change },
  meta,
  isLoading,
  facilityName,
}: AmountProps) {
  const text = useText();
  // If the service gives no maximum, guests can reserve two places. While `meta` is loading, they
  // can reserve only one, because the real maximum may be 1.
  const most = isLoading ? 1 : 2;
  return (
    <StepBody title={useAmountQuestion(meta)}>
      <NumberControl
        display="row"
        value={values.amount}
        minimum={meta?.amountMinimum ?? 1}
        maximum={meta?.amountMaximum ?? most}
        onChange={count => change(({ amount }) => ({ amount: count(amount) }))}
      />
      {meta?.amountMaximum === 1 && (
        <View>
          <Text color="dark">
            {format(
              text('app.forms.facilitybooking.maxUnits'),
              facilityName,
              1,
              meta.placesSingle ?? '',
            )}
          </Text>
        </View>
      )}
    </StepBody>
  );
}

/** Returns a question like "How many boats?". */
export function useAmountQuestion(meta?: FacilityMeta) {
  const text = useText();
  const { languageCode } = useCulture();
  const mark = languageCode === 'fr' ? '\u00a0?' : '?';
  // There are two texts, because French needs "Combien de" before the name of the places, but
  // "Combien" without a name.
  const question = meta?.placesPlural
    ? text('app.forms.labels.amountof') + meta.placesPlural
    : text('app.forms.step.amount.summaryTitle');
  return question + mark;
}

interface DateProps {
  form: FormState<FacilityValues>;
  reservationId: string;
  quickDays?: number;
}

export function StepFacilityDate({ form, reservationId, quickDays }: DateProps) {
  const text = useText();
  return (
    <StepDate
      title={text('app.forms.step.date.title.facilities')}
      form={form}
      quickDays={quickDays}
      step={FACILITY_RESERVATION_DURATION}
      query={useGetFacilityBookingAvailability(reservationId, form.values.day)}
    />
  );
}
