import { useMetrics } from '@/analytics/metrics';
import { useGetReservation } from '@/records/reservation';
import { getStayStatusToLog } from '../rules/guides';
import type { ServerGuide } from './guides';

type Origin = 'start' | 'button' | 'swipe';

export function useGuideEvents() {
  const { logEvent } = useMetrics();
  const { data: booking } = useGetReservation();
  const stay_status = getStayStatusToLog(booking?.status);
  const nameOf = ({ id, title, bookingReference }: ServerGuide) => ({
    guide_name: title,
    guide_id: id,
    booking_reference: bookingReference,
  });
  const statusOf = (isRead: boolean) => (isRead ? 'read' : 'unread');

  return {
    opened(guide: ServerGuide, isRead: boolean) {
      logEvent('GuidesBegin', { ...nameOf(guide), status: statusOf(isRead), stay_status });
    },
    began(guide: ServerGuide, isRead: boolean, origin: Origin) {
      logEvent('GuideBegin', { ...nameOf(guide), status: statusOf(isRead), origin, stay_status });
    },
    completed(guide: ServerGuide) {
      logEvent('GuideComplete', { ...nameOf(guide), stay_status });
    },
    closed(guide: ServerGuide) {
      logEvent('GuidesComplete', { ...nameOf(guide), stay_status });
    },
    /** Logs that the guest has read the last guide to its end. */
    finished({ id, title, bookingReference }: ServerGuide) {
      logEvent('GuidesComplete', {
        target_guide_name: title,
        target_guide_id: id,
        booking_reference: bookingReference,
        stay_status,
      });
    },
    /** Logs that the guest leaves a slide. `step` is the number of the slide, starting with 1. */
    left(guide: ServerGuide, step: number, isForward: boolean, action: 'button' | 'swipe') {
      logEvent(isForward ? 'GuideNextSlide' : 'GuidePrevSlide', {
        ...nameOf(guide),
        action,
        step,
      });
    },
    scrolled(guide: ServerGuide, step: number) {
      logEvent('GuideScrollText', { ...nameOf(guide), step });
    },
  };
}
