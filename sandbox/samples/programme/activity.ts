import { at, date } from '../dates.ts';
import type { Text } from '../texts.ts';

/** Kind of participant, such as "child", with its price. */
interface Participant {
  id: number;
  name: Text;
  description: Text;
  price: number;
}

interface SignUp {
  places: number;
  /** Places taken by other guests. */
  taken?: number;
  participants: Participant[];
  location: Text;
  deposit?: number;
  depositType?: 'PERSON' | 'RESERVATION';
  depositLocation?: Text;
  childMayReturnAlone?: boolean;
  disclaimerRequired?: boolean;
}

/** Activity of a park. It takes place on the days in `days`, counted from today. */
interface Offer {
  id: string;
  name: Text;
  description: Text;
  media: string;
  locationId: string;
  days: number[];
  /**
   * Time of day, written in one of these ways: "10:00-11:30", "from 10:00", "at 20:30", "to 12:00"
   * or "all day".
   */
  time: string;
  age: Text;
  cost: Text;
  depositAmount?: number;
  depositHint?: string;
  /** Id of the facility that the app names as the place to sign up. */
  reserveFacilityID?: string;
  signUp?: SignUp;
  iReserve?: boolean;
}

const hints: Record<string, string> = { from: 'From', at: 'At', to: 'To', all: 'OpenAllDay' };

function readTime(time: string) {
  const [first = '', second = ''] = time.split(/[- ]/);
  const displayHint = hints[first] ?? 'FromTo';
  if (displayHint === 'FromTo') return { displayHint, startTime: first, endTime: second };
  const isEnd = displayHint === 'To';
  const clock = displayHint === 'OpenAllDay' ? null : second;
  return { displayHint, startTime: isEnd ? null : clock, endTime: isEnd ? clock : null };
}

export type Activity = ReturnType<typeof occurrences>[number];

/** Returns one record for each day on which the activity takes place. */
export const occurrences = (parkCode: string, offer: Offer) =>
  offer.days.map(days => {
    const { id, days: _, time, age, cost, signUp, depositAmount, depositHint, ...texts } = offer;
    const clock = readTime(time);
    const occurrence = `${id}-${date(days)}`;
    return {
      ...texts,
      parkCode,
      id: occurrence,
      activityId: id,
      time: {
        id: `t-${occurrence}`,
        date: date(days),
        ...clock,
        reservationId: signUp ? `event-${occurrence}` : null,
      },
      signUpNeeded: Boolean(signUp ?? offer.iReserve),
      ageCategory: { description: age },
      price: { description: cost, depositAmount, depositHint },
      event: signUp && {
        ...signUp,
        DateFrom: at(days, clock.startTime ?? '00:00'),
        taken: signUp.taken ?? 0,
      },
    };
  });
