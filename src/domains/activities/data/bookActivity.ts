import { useParkMutation } from '@/data/parkService';
import { park, type VariablesOf } from '@/services/graphql';

// The service uses the operation name `bookFacility` for activities, too.
const bookActivity = park(`
  mutation bookFacility($request: ActivityBookRequest, $languageCode: ActivityBookLanguageType) {
    bookActivity(bookRequest: $request, languageCode: $languageCode) { status messages bookingId }
  }
`);

export type ActivityBookRequest = NonNullable<VariablesOf<typeof bookActivity>['request']>;

export const useBookActivity = () =>
  useParkMutation({ query: bookActivity, outputKey: 'bookActivity' });
