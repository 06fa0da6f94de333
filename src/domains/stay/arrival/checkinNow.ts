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

/** Checks in without React, for code that runs while no screen is open. It shows no error. */
export const checkinNowImperative = (variables: { bookingReference: string; uid?: string }) =>
  performAuthorizedMutation({ ...checkinNow, variables });
