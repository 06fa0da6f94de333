import { performAuthorizedMutation } from '@/data/changes';
import { booking } from '@/services/graphql';

export const checkinNow = {
  clientEndpoint: 'booking',
  outputKey: 'checkinNow',
  requiredParams: ['bookingReference'],
  query: booking(`
    mutation checkinNow($variables: CheckinNowRequest) {
      checkinNow(checkinNowRequest: $variables) { success message }
    }
  `),
} as const;

/** For code that runs outside the screens: it warns of nothing. */
export const checkinNowImperative = (variables: { bookingReference: string; uid?: string }) =>
  performAuthorizedMutation({ ...checkinNow, variables });
