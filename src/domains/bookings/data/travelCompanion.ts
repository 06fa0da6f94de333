import { useAuthorizedMutation } from '@/data/authorizedMutation';
import { booking, type VariablesOf } from '@/services/graphql';

const updateTravelCompanion = booking(`
  mutation updateTravelCompanion($variables: UpdateTravelCompanionRequest) {
    updateTravelCompanion(updateTravelCompanionRequest: $variables) {
      success sequenceNumber errorMessage differenceInPrice
    }
  }
`);

type Request = NonNullable<VariablesOf<typeof updateTravelCompanion>['variables']>;

const saved = { success: true, sequenceNumber: null, errorMessage: null, differenceInPrice: null };

/**
 * Returns a function that saves the details of a companion or of the lead guest. If no response
 * arrives, `isSaved` checks whether the booking contains the new details.
 */
export const useMutateTravelCompanion = (isSaved: (request: Request) => Promise<boolean>) =>
  useAuthorizedMutation({
    clientEndpoint: 'booking',
    outputKey: 'updateTravelCompanion',
    query: updateTravelCompanion,
    readBack: async request => ((await isSaved(request)) ? saved : null),
    onComplete(answer) {
      if (!answer?.success) throw new Error('updating companion failed');
    },
  });
