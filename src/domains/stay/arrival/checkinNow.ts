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

/**
 * Checks the guest in from code that runs in the background, where React hooks don't work. It shows
 * no error message.
 */
export const checkinNowImperative = (variables: { bookingReference: string; uid?: string }) =>
  performAuthorizedMutation({ ...checkinNow, variables });
