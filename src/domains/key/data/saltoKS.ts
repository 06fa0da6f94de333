import { lock } from '@/platform/lock';
import { PERSONAL } from '../rules/restoreKeys';

interface Key {
  /** "PERSONAL", or none, for the guest's own key. */
  bookingReference?: string | null;
}

const referenceOf = ({ bookingReference }: Key) =>
  bookingReference && bookingReference !== PERSONAL ? bookingReference : null;

export const SaltoKS = {
  initialize: lock.initialize,
  hasMobileKey: (key: Key) => lock.hasMobileKey(referenceOf(key)),
  clearMobileKey: (key: Key) => lock.clearMobileKey(referenceOf(key)),
};
