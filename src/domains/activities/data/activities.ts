import { getCurrentUnix } from '@/core/clock';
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

/** Returns the programme of the next days, and today's date at the park. */
export function useGetActivities({ parkCodeOverride: parkCode }: { parkCodeOverride: string }) {
  const cultureCode = useParkCulture();
  const today = getAPIDate(getCurrentUnix());
  const query = useParkQuery({
    cacheKey: 'getactivities',
    query: activitiesQuery,
    outputKey: 'activities',
    variables: { parkCode, cultureCode, date: today, numberOfDays: AMOUNT_OF_DAYS },
    read: present,
    options: { enabled: parkCode !== '' },
  });
  return { query, today };
}
