import { useQueryClient } from '@tanstack/react-query';
import { getCurrentUnix } from '@/core/clock';
import { latestAnswer } from '@/data/latestAnswer';
import { present, useParkQuery } from '@/data/parkService';
import { getAPIDate } from '@/i18n/dates';
import { useParkCulture } from '@/records/parks';
import { park, type ResultOf } from '@/services/graphql';
import { AMOUNT_OF_DAYS } from '../rules/programme';

const activitiesQuery = park(`
  query activities($parkCode: String, $cultureCode: String!, $date: String!, $numberOfDays: Int!) {
    activities(
      parkCode: $parkCode, cultureCode: $cultureCode, date: $date, numberOfDays: $numberOfDays
    ) {
      time { id date displayHint startTime endTime reservationId }
      id activityId name description locationId signUpNeeded
      ageCategory { ageFrom ageTo displayHint description }
      price { amount currency displayHint depositHint depositAmount description }
      categories media reserveFacilityID iReserve
    }
  }
`);

/** An activity at one date and time. An activity that takes place twice has two records. */
export type ParkActivity = NonNullable<
  NonNullable<ResultOf<typeof activitiesQuery>['activities']>[number]
>;
export type ActivityTime = NonNullable<ParkActivity['time']>;

const cacheKey = 'getactivities';

/**
 * Returns the programme of the next 14 days. The query key contains the date, so a new request
 * follows at midnight.
 */
export function useGetActivities({ parkCodeOverride: parkCode }: { parkCodeOverride: string }) {
  const cultureCode = useParkCulture();
  const today = getAPIDate(getCurrentUnix());
  const queryClient = useQueryClient();
  const query = useParkQuery({
    cacheKey,
    query: activitiesQuery,
    outputKey: 'activities',
    variables: { parkCode, cultureCode, date: today, numberOfDays: AMOUNT_OF_DAYS },
    read: present,
    options: {
      enabled: parkCode !== '',
      // Shows the programme that was loaded on an earlier day until the new one has loaded. Without
      // a connection, the phone has no other data.
      initialData() {
        // Earlier versions of the app stored responses in another format. Their query keys don't
        // contain this `numberOfDays`, so those responses aren't found.
        const key = [cacheKey, { parkCode, numberOfDays: AMOUNT_OF_DAYS }];
        const known = latestAnswer<ParkActivity[]>(queryClient, key) ?? [];
        const upcoming = known.filter(({ time }) => (time?.date ?? '') >= today);
        return upcoming.length > 0 ? upcoming : undefined;
      },
    },
  });
  return { query, today };
}
