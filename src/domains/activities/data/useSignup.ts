import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useMetrics } from '@/analytics/metrics';
import { getCurrentUnix } from '@/core/clock';
import { useMessageListUpdater } from '@/domains/device';
import { getAPIDate, getFormattedDate } from '@/i18n/dates';
import { format, useText } from '@/i18n/texts';
import { showAlert } from '@/platform/alert';
import { useSubmission } from '@/ui/booking/useSubmission';
import { getBill, getParticipants, type SignupValues } from '../rules/signUp';
import type { ParkActivity } from './activities';
import type { ActivityMeta } from './activityMeta';
import { useBookActivity } from './bookActivity';
import { useReserveLanguage } from './reserveLanguage';

/**
 * Returns a function that signs the participants up and adds a confirmation to the message centre.
 */
export function useSignup(activity: ParkActivity, meta: ActivityMeta | null | undefined) {
  const text = useText();
  const queryClient = useQueryClient();
  const languageCode = useReserveLanguage();
  const { logEvent } = useMetrics();
  const { addNotification } = useMessageListUpdater();
  const { mutateAsync } = useBookActivity();
  const { isBusy, submitOnce } = useSubmission();
  const [isDone, setIsDone] = useState(false);

  const { name, time, media } = activity;
  const types = meta?.participants ?? [];
  const place = meta?.location ?? '';

  function signUp(values: SignupValues) {
    const count = getBill(values.persons, types).reduce((sum, { amount }) => sum + amount, 0);
    const people = text(count > 1 ? 'app.forms.result.person_plural' : 'app.forms.result.person');
    const child = values.childMayReturnAlone
      ? `\r\n${text('app.activities.signup.childmayreturnalone')}`
      : '';
    const remarks = values.remarks + child;
    const day = getAPIDate(time?.date || getCurrentUnix());
    const reservation = `${name}|${count} ${people} ${place}|${day} ${time?.startTime ?? ''}`;
    const eventId = time?.reservationId ?? '';

    // Refetches the number of free places, which has probably changed.
    const refresh = () => void queryClient.invalidateQueries({ queryKey: ['getactivitydetails'] });
    const onAccepted = () => {
      setIsDone(true);
      logEvent('GenerateLead', { type: 'activity', reservation });
      const date = getFormattedDate(time?.date);
      const times = [time?.startTime, time?.endTime].filter(Boolean).join(' - ');
      const result = format(
        text('app.forms.activitybooking.result.description'),
        name ?? '',
        count,
        people,
        date,
        time?.startTime ?? '',
        place && format(text('app.forms.activitybooking.result.place'), place),
        '\r\n',
        '\r\n',
        name ?? '',
      );
      addNotification({
        read: false,
        shortDetails: [
          { label: text('app.general.date'), value: date },
          { label: text('app.general.time'), value: times },
        ],
        text: [times, place, `${count} ${people}`, remarks, result].filter(Boolean).join('\n\n'),
        image: media ?? undefined,
      });
      showAlert(text('app.general.success'), result);
      refresh();
    };

    return submitOnce({
      key: eventId,
      send: () =>
        mutateAsync({
          request: {
            customer: {
              email: values.email,
              lastName: values.name,
              // The accommodation number is sent as the postal code, because the service has no
              // field for it.
              postalCode: values.accommodationNumber ?? '',
              phoneMobile: values.phone,
            },
            eventId,
            participants: getParticipants(values.persons, types),
            remarks,
          },
          languageCode,
        }),
      onAccepted,
      onRefused(type_error) {
        logEvent('GenerateLeadError', { type: 'activity', type_error, reservation });
        refresh();
      },
      refused: 'app.activities.signup.failed',
      failed: 'app.activities.signup.failed',
    });
  }
  return { signUp, isBusy, isDone };
}
