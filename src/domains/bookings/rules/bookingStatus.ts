import type { Text } from '@/i18n/texts';

export function getBookingStatusText(text: Text, status?: string | null) {
  if (status === 'ARRIVED') return text('app.launcher.checkedin');
  if (status === 'DEPARTED') return text('app.launcher.checkedout');
  if (status === 'CANCELLED') return text('app.reservations.grouping.cancelled');
  return '';
}
