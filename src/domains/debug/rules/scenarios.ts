import { MOCK_RES } from '@/records/demo/mockReservations';
import type { useTestSettings } from '@/records/demo/testSettings';
import type { ReservationRecord } from '@/records/reservationRecord';
import type { useUserUpdater } from '@/session/userContext';

/** Functions that a scenario can call. None of them sends a request. */
type Stage = Pick<ReturnType<typeof useUserUpdater>, 'setUUID' | 'clearToken' | 'setUserState'> &
  Pick<
    ReturnType<typeof useTestSettings>,
    'setMockReservations' | 'setDemoReservationOverrides' | 'setMockWish'
  > & { selectPark(parkCode: string): void };

export interface Scenario {
  name: string;
  testID: string;
  play(stage: Stage): void;
}

interface ScenarioRow {
  /** Title above this row. It also applies to the following rows without a title. */
  title?: string;
  text?: string;
  scenarios: Scenario[];
  /** Shows each scenario on its own line. */
  isStacked?: boolean;
}

/**
 * Shows the default demo bookings, with a change to the current booking. Changes from earlier
 * scenarios stay.
 */
const showBooking = (stage: Stage, change: Partial<ReservationRecord>) => {
  stage.setMockReservations(MOCK_RES);
  stage.setDemoReservationOverrides(current => ({ ...current, ...change }));
};

const park = (parkCode: string): Scenario => ({
  name: parkCode,
  testID: `set-park-${parkCode}`,
  play(stage) {
    showBooking(stage, { parkCode });
    stage.selectPark(parkCode);
  },
});

const bookingState = (name: string, status: 'ARRIVED' | 'BOOKED'): Scenario => ({
  name,
  testID: `set-state-${status}`,
  play: stage => showBooking(stage, { status, holidayStarted: status === 'ARRIVED' }),
});

const REPLY = `Lieve gast,
Bedankt voor je mooie wens! We hadden hem graag laten uitkomen, maar dat lukt dit keer helaas niet. We wensen jullie een warm en gezellig verblijf.

Toch helpt je wens: voor elke wens in de boom geven we een bedrag aan een goed doel.

Fijne feestdagen, namens alle medewerkers van Heidehof`;

const wish = (reply: string, status: number) => ({
  slug: 'TEST',
  message: { body: 'TEST' },
  last_staff_message: { body: reply },
  status,
});

export const scenarioRows: ScenarioRow[] = [
  {
    title: 'Change the user state',
    text: 'These buttons change the user state for demo purposes',
    scenarios: [
      { name: 'Logged in', testID: 'set-loggedin', play: stage => stage.setUUID('TEST') },
      { name: 'Logged out', testID: 'set-loggedout', play: stage => void stage.clearToken() },
    ],
  },
  {
    scenarios: [
      {
        name: 'Onboarded',
        testID: 'set-onboarded',
        play: stage => stage.setUserState('onboarded'),
      },
      {
        name: 'Onboarding',
        testID: 'set-onboarding',
        play: stage => stage.setUserState('newUser'),
      },
    ],
  },
  {
    title: 'Change the park- and booking state',
    text: 'Change the active booking park',
    scenarios: [
      { name: 'NONE', testID: 'set-park-NONE', play: stage => stage.setMockReservations([]) },
      park('PKC'),
      park('PKA'),
    ],
  },
  {
    text: 'Change the active booking state',
    scenarios: [bookingState('Arrived', 'ARRIVED'), bookingState('Booked', 'BOOKED')],
  },
  {
    title: 'Change the wish states',
    isStacked: true,
    scenarios: [
      { name: 'No wish', testID: 'set-no-wish', play: stage => stage.setMockWish(undefined) },
      {
        name: 'Wish sent',
        testID: 'set-wish-sent',
        play: stage => stage.setMockWish(wish('TEST', 0)),
      },
      {
        name: 'Wish archived',
        testID: 'set-wish-archived',
        play: stage => stage.setMockWish(wish(REPLY, 4)),
      },
    ],
  },
];
