import { useQueryClient } from '@tanstack/react-query';
import { useMetrics } from '@/analytics/metrics';
import { useMessageListUpdater } from '@/domains/device';
import { fromUnixNumber, getFormattedDate, getFormattedTime } from '@/i18n/dates';
import { capitalizedFirstLetter, useText } from '@/i18n/texts';
import type { Facility } from '@/records/facilities';
import type { Park } from '@/records/park';
import type { SubmissionOptions } from '@/ui/booking/useSubmission';
import { tableAvailabilityKey, useBookTable } from '../data/tables';
import {
  countGuests,
  describeParty,
  enumerate,
  getBookRequest,
  getRefusal,
  nameAllergies,
  nameDiets,
  type TableValues,
} from '../rules/tables';

interface Options {
  restaurantId: string;
  restaurant?: Facility;
  park?: Park;
}

/** Returns a function that reserves a table and adds a confirmation to the message centre. */
export function useTableOrder({ restaurantId, restaurant, park }: Options) {
  const text = useText();
  const queryClient = useQueryClient();
  const { logEvent } = useMetrics();
  const { addNotification } = useMessageListUpdater();
  const { makeBooking } = useBookTable();
  const name = restaurant?.name ?? '';

  function leaveMessage(values: TableValues) {
    const start = fromUnixNumber(values.timeslot ?? 0);
    const contact = text('app.forms.tablebooking.notification.subnote');
    addNotification({
      title: `${text('app.messages.reservation')} ${name}`,
      text: text('app.forms.tablebooking.notification.text'),
      label: 'reservation',
      image: restaurant?.media ?? '',
      read: false,
      shortDetails: [
        { label: text('app.general.date'), value: getFormattedDate(start) },
        { label: text('app.general.time'), value: getFormattedTime(start) },
        {
          label: capitalizedFirstLetter(text('app.forms.result.person_plural')),
          value: describeParty(text, values),
        },
        { label: text('app.forms.labels.amountofkidschairs'), value: String(values.kidsChairs) },
      ],
      longDetails: [
        {
          label: text('app.forms.labels.allergy'),
          value: enumerate(nameAllergies(text, values)),
        },
        {
          label: text('app.forms.labels.diet'),
          value: [enumerate(nameDiets(text, values)), values.dietRemarks]
            .filter(Boolean)
            .join('\r\n'),
        },
        { label: text('app.forms.labels.remarks'), value: values.remarks },
      ],
      subnote: park?.phone ? `${contact} ${park.phone}` : contact,
    });
  }

  return (values: TableValues): SubmissionOptions => {
    const { timeslot = 0 } = values;
    const report = {
      type: 'foodAndDrinks',
      reservation: `${name}|${countGuests(values)} couverts|${fromUnixNumber(timeslot)}`,
      facility_name: restaurant?.name,
    };
    // Refetches the available times after an attempt to reserve a table, because the chosen time
    // has probably been taken.
    const refresh = () => void queryClient.invalidateQueries({ queryKey: [tableAvailabilityKey] });

    return {
      key: `${restaurantId} ${timeslot}`,
      async send(isAgain) {
        const request = getBookRequest(restaurantId, values, Boolean(park?.covidForm));
        const { blockResult, bookResult } = await makeBooking(request, isAgain);
        const refusal = getRefusal(blockResult, bookResult);
        if (!refusal) return { status: true };
        logEvent('GenerateLeadError', { ...report, error_type: refusal.reason });
        return { status: false, messages: [text(refusal.message)] };
      },
      onAccepted() {
        logEvent('GenerateLead', report);
        leaveMessage(values);
        refresh();
      },
      onRefused: refresh,
      refused: 'app.forms.tablebooking.error.generic',
      failed: 'app.forms.tablebooking.error.generic',
    };
  };
}
