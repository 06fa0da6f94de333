import { useParkQuery } from '@/data/parkService';
import { park, type ResultOf } from '@/services/graphql';
import { useReserveLanguage } from './reserveLanguage';

const activityMetaQuery = park(`
  query activityMeta($reservationId: String!, $cultureCode: String!) {
    activityMeta(reservationId: $reservationId, cultureCode: $cultureCode) {
      eventId objectDesc eventDesc DateFrom DateTill location Booked Free participants
      deposit depositType depositLocation childMayReturnAlone disclaimerRequired
    }
  }
`);

type Answer = NonNullable<ResultOf<typeof activityMetaQuery>['activityMeta']>;

export interface ActivityParticipantType {
  id: number;
  name?: string;
  description?: string;
  price?: number | string;
}

/** Details for signing up for an activity: free places, types of participants, and the deposit. */
export type ActivityMeta = Omit<Answer, 'participants'> & {
  participants: ActivityParticipantType[] | null;
};

const read = (answer: Answer | null) => answer as ActivityMeta | null;

/**
 * Returns the details for signing up. Sends no request for an activity without a `reservationId`.
 */
export function useGetActivityDetails({ reservationId }: { reservationId?: string | null }) {
  const cultureCode = useReserveLanguage();
  return useParkQuery({
    cacheKey: 'getactivitydetails',
    query: activityMetaQuery,
    outputKey: 'activityMeta',
    variables: { reservationId: reservationId ?? '', cultureCode },
    read,
    options: { enabled: Boolean(reservationId) },
  });
}
