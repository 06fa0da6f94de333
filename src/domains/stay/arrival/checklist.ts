import { useMetrics } from '@/analytics/metrics';
import { useCulture } from '@/i18n/CultureProvider';
import { format, useText } from '@/i18n/texts';
import { links } from '@/platform/links';
import { getAmountWithCurrency } from '@/records/rules/amount';
import type { ArrivalTaskId } from '@/records/rules/arrivalTasks';
import type { IconName } from '@/ui/icons/CustomIcon';
import type { ListItem } from '@/ui/lists/ListItem';
import { type StaySheet, useStaySheets } from '../sheets';
import { useArrivalTasks } from './arrivalTasks';
import { getArrivalText, getCheckinText } from './arrivalTexts';

export type ChecklistItem = ListItem & { id: string; blocking?: boolean };

interface Options {
  /**
   * Reference of the booking whose tasks are returned. The default is the guest's current booking.
   */
  bookingReference?: string;
  /**
   * Set this to "booking" on the screen of a single booking. The guest then doesn't have to select
   * one of several accommodations first.
   */
  origin?: 'booking';
}

/** Returns the arrival tasks as list rows. */
export function useChecklist({ bookingReference, origin }: Options = {}) {
  const text = useText();
  const { cultureCode, FALLBACK_CULTURE } = useCulture();
  const { logEvent } = useMetrics();
  const sheet = useStaySheets();
  const { booking, tasks } = useArrivalTasks({ bookingReference });
  const reference = booking?.bookingReference ?? '';

  const pay = () => {
    if (!booking?.pendingPaymentUrl) return;
    logEvent('PaymentBegin');
    links.open(booking.pendingPaymentUrl);
  };
  // If several accommodations were booked together, the guest first has to select one of them in
  // the list of bookings.
  const goesToBookings = Boolean(booking?.combiReference) && origin !== 'booking';
  const choose = { navigateTo: 'BottomTabs', navigateParams: { screen: 'BookingsTab' } } as const;
  const open = (name: StaySheet) =>
    goesToBookings ? choose : { bottomSheet: sheet(name, { bookingReference: reference }) };
  const icon = (name: string, isComplete: boolean) =>
    `${name}-${isComplete ? 'complete' : 'incomplete'}` as IconName;

  const rows: Record<ArrivalTaskId, (isComplete: boolean, disabled: boolean) => ListItem> = {
    'travel-company': isComplete => ({
      title: text('app.checklist.travelCompany.title'),
      subtitle: text('app.checklist.travelCompany.subtitle'),
      icon: icon('travel-group', isComplete),
      testId: 'travel-company',
      ...(goesToBookings
        ? choose
        : { navigateTo: 'TravelCompany', navigateParams: { bookingReference: reference } }),
    }),
    ice: isComplete => ({
      title: text('app.checklist.ICE.title'),
      subtitle: booking?.iceName || text('app.checklist.ICE.subtitle'),
      icon: icon('ice', isComplete),
      testId: 'ice',
      ...open('ICE'),
    }),
    'arrival-time': isComplete => ({
      title: text('app.checklist.arrivalTime.title'),
      subtitle: getArrivalText(text, booking?.arrivalTime),
      icon: icon('arrival-time', isComplete),
      testId: 'arrival-time',
      ...open('arrival-time'),
    }),
    payment: isComplete => ({
      title: text('app.checklist.payment.title'),
      subtitle: isComplete
        ? text('app.conversation.paid')
        : format(
            text('app.conversation.unpaid'),
            getAmountWithCurrency(cultureCode ?? FALLBACK_CULTURE, booking),
          ),
      icon: icon('payments', isComplete),
      testId: 'payment',
      external: true,
      onPress: pay,
    }),
    'checkin-now': (isComplete, disabled) => ({
      title: text(isComplete ? 'app.launcher.checkedin' : 'app.launcher.checkinNow'),
      subtitle: isComplete
        ? undefined
        : getCheckinText(text, booking?.accommodationReadyDateTime, disabled),
      icon: 'arrival-camping',
      bottomSheet: sheet('checkin-now', { bookingReference: reference }),
    }),
  };

  return tasks.map(
    ({ id, blocking, isComplete, disabled }): ChecklistItem => ({
      ...rows[id](isComplete, disabled),
      id,
      blocking,
      disabled,
      status: isComplete ? 'complete' : 'incomplete',
    }),
  );
}
