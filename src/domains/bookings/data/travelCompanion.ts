import { useAuthorizedMutation } from '@/app/data/authorizedMutation';
import { booking } from '@/app/data/graphql';

const updateTravelCompanion = booking(`
  mutation updateTravelCompanion($variables: UpdateTravelCompanionRequest) {
    updateTravelCompanion(updateTravelCompanionRequest: $variables) {
      success sequenceNumber errorMessage differenceInPrice
    }
  }
`);

/** Stores what the guest has filled in of a companion, or of the contact person. */
export const useMutateTravelCompanion = () =>
  useAuthorizedMutation({
    clientEndpoint: 'booking',
    outputKey: 'updateTravelCompanion',
    query: updateTravelCompanion,
    onComplete(answer) {
      if (!answer?.success) throw new Error('updating companion failed');
    },
  });
