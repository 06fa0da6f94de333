import type { RouteProp } from '@react-navigation/native';
import { useMetrics } from '@/analytics/metrics';
import type { RootRoutes } from '@/core/routes';
import { formatDayWithoutTime } from '@/i18n/dates';
import { useText } from '@/i18n/texts';
import { useGetFacilities } from '@/records/facilities';
import { BookingForm } from '@/ui/booking/BookingForm';
import { judgeContact } from '@/ui/booking/contactFields';
import { FormSummaryTable } from '@/ui/booking/steps/FormSummaryTable';
import { StepBody } from '@/ui/booking/steps/StepBody';
import { contactStep } from '@/ui/booking/steps/StepContact';
import { contactRows } from '@/ui/booking/summaryRows';
import type { SubmissionOptions } from '@/ui/booking/useSubmission';
import { useCreateBikeOrder, useRefreshBikes } from '../data/bikeRental';
import { useStayAtPark } from '../data/useStayAtPark';
import {
  type BikeValues,
  StepBikeAccessoriesSelection,
  StepBikeSelection,
  StepDateRange,
} from '../forms/BikeSteps';
import { startOfDay } from '../rules/programme';

/**
 * Lets the guest rent bikes. Some titles and labels, such as "Fietsverhuur", aren't translated: all
 * guests see them in Dutch.
 */
export function BikeRentalWrapper({ route }: { route: RouteProp<RootRoutes, 'BikeRental'> }) {
  const { parkCode, reservationId } = route.params;
  const text = useText();
  const { logEvent } = useMetrics();
  const { data: facilities } = useGetFacilities({ parkCodeOverride: parkCode });
  const { contact } = useStayAtPark(parkCode);
  const { mutateAsync } = useCreateBikeOrder();
  const refresh = useRefreshBikes();

  const summary = (values: BikeValues) => [
    { label: 'Ophaaldatum', value: values.startDay && formatDayWithoutTime(values.startDay) },
    {
      label: 'Inleverdatum',
      value: values.untilDay && formatDayWithoutTime(values.untilDay),
      showDividerBelow: true,
    },
    ...values.items.map(({ article, amount }, index) => ({
      label: article.name ?? '',
      value: String(amount),
      showDividerBelow: index === values.items.length - 1,
    })),
    ...contactRows(text, values),
  ];

  const order = ({
    startDay = '',
    untilDay = '',
    items,
    ...values
  }: BikeValues): SubmissionOptions => ({
    key: ['bikes', startDay, untilDay, ...items.map(({ article }) => article.id)].join(' '),
    send: () =>
      mutateAsync({
        request: {
          fromDate: startOfDay(startDay),
          tillDate: startOfDay(untilDay),
          name: values.name,
          remarks: values.remarks,
          email: values.email,
          phoneNumber: values.phone,
          items: items.map(({ article: { id, name }, amount }) => ({ id, name, quantity: amount })),
        },
      }),
    onAccepted() {
      logEvent('GenerateLead', { type: 'bike-rental', facility_name: parkCode });
      refresh();
    },
    onRefused(messages) {
      logEvent('GenerateLeadError', { type: 'bike-rental', error_type: messages || undefined });
      refresh();
    },
    refused: 'app.forms.tablebooking.error.generic',
    failed: 'app.forms.tablebooking.error.generic',
  });

  return (
    <BookingForm<BikeValues>
      title="Fietsverhuur"
      initial={{ ...contact, items: [] }}
      judge={values => [
        ...(values.startDay ? [] : (['startDay'] as const)),
        ...(values.untilDay ? [] : (['untilDay'] as const)),
        ...(values.items.length > 0 ? [] : (['items'] as const)),
        ...judgeContact(values),
      ]}
      steps={[
        {
          id: 'dates',
          fields: ['startDay', 'untilDay'],
          draw: form => <StepDateRange form={form} />,
        },
        { id: 'bikes', fields: ['items'], draw: form => <StepBikeSelection form={form} /> },
        {
          id: 'accessories',
          fields: ['items'],
          draw: form => <StepBikeAccessoriesSelection form={form} />,
        },
        contactStep(),
        { id: 'summary', draw: ({ values }) => <FormSummaryTable items={summary(values)} /> },
        {
          id: 'payment',
          draw: () => <StepBody title={text('app.forms.step.payment.title')}>{null}</StepBody>,
        },
      ]}
      tabs={[
        {
          step: 'dates',
          icon: 'calendar',
          title: text('app.forms.step.date.summaryTitle'),
          fields: ['startDay', 'untilDay'],
        },
        {
          step: 'bikes',
          icon: 'bicycle',
          title: text('app.forms.step.selection.summaryTitle'),
          fields: ['items'],
        },
        {
          step: 'contact',
          icon: 'travel-group',
          title: text('app.forms.step.details.summaryTitle'),
          fields: ['name', 'email', 'phone'],
        },
        {
          step: 'payment',
          icon: 'clock',
          title: text('app.forms.step.payment.summaryTitle'),
          fields: [],
        },
      ]}
      submitStep="summary"
      submitLabel={text('app.forms.action.finishStartPayment')}
      order={order}
      summary={summary}
      picture={facilities?.find(each => each.reservationId === reservationId)?.media}
      abandoned="facility_booking_cancelled"
    />
  );
}
