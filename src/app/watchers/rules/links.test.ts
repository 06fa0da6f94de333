import { readAttributionLink, readDynamicLink, readLinkData } from './links';
import { refusePitchCheckin } from './pitchCheckin';

test.each([
  ['https://open.example/share-digital-key?data=x', true],
  ['https://open.example/share-digital-key-demo?data=x', true],
  ['https://open.example/sharedigitalkey2?data=x', true],
  ['https://open.example/open-tvk-app', false],
])('the dynamic link %s contains a shared key: %s', (url, shares) => {
  expect(readDynamicLink(url)).toEqual(shares ? { kind: 'keyShare', url } : null);
});

const host = 'https://go.example/a';
test.each([
  [`${host}/sharedigitalkey?data=x`, undefined, 'keyShare'],
  [`${host}/sharedigitalkey2#top`, undefined, 'keyShare'],
  [`${host}/ijn79s4b?x=/sharedigitalkey`, 'PKA-007-b', '7'],
  [`${host}/ijn79s4b`, 'PKA-105', '105'],
  [`${host}/ijn79s4b`, 'PKA', undefined],
  [`${host}/ijn79s4b`, 'PKA-000', undefined],
  [`${host}/ijn79s4b`, undefined, undefined],
  [`${host}/ijn79s4b/`, 'PKA-007', undefined],
  [`${host}/other`, 'PKA-007', undefined],
  [undefined, 'PKA-007', undefined],
])('the attribution link %s with the details %s opens %s', (link, details, expected) => {
  const request = readAttributionLink({ link, details });
  expect(request && (request.kind === 'pitch' ? request.pitch : request.kind)).toBe(
    expected ?? null,
  );
});

test.each([
  ['https://a.example/x?y=1&data=ab%2Bc%3D#top', 'ab+c='],
  ['https://a.example/x?data=ab+c', 'ab+c'],
  ['https://a.example/x?data=%E0%A4%A', null],
  ['https://a.example/x?metadata=1', null],
])('the link %s contains the data %s', (url, data) => {
  expect(readLinkData(url)).toBe(data);
});

const NOW = 1_800_000_000;
const checkIn = { manual: true, geofence: true, qrCode: true, keyUse: true };
const features = { checkIn } as never;
const reservation = {
  type: 'FULL',
  status: 'BOOKED',
  unitCode: '12',
  accommodationReadyDateTime: NOW,
  featuresEnabled: features,
} as const;

test.each([
  ['nothing prevents it', '', {}, {}],
  ['the check-in by code is disabled', 'check-in-disabled', { featuresEnabled: {} as never }, {}],
  [
    'the booking is shared',
    'shared-booking-not-allowed',
    { type: 'META', featuresEnabled: undefined },
    {},
  ],
  [
    'only the list of bookings is loaded',
    'booking-not-loaded, notLoaded',
    { type: undefined, featuresEnabled: undefined },
    {},
  ],
  ['the code belongs to another pitch', 'incorrect-spot, incorrectSpot', { unitCode: '012' }, {}],
  [
    'the guest has already checked in',
    'already-checked-in, alreadyCheckedIn',
    { status: 'ARRIVED' },
    {},
  ],
  ['the guest has checked out', 'already-checked-in, alreadyCheckedIn', { status: 'DEPARTED' }, {}],
  ['the booking is provisional', 'provisional-booking', { status: 'PROVISIONAL' }, {}],
  ['the pitch is not ready', 'too-early, tooEarly', { accommodationReadyDateTime: NOW + 1 }, {}],
  ['the pitch has no time yet', 'too-early, tooEarly', { accommodationReadyDateTime: null }, {}],
  ['tasks are open', 'blocking-tasks, blockingTasks', {}, { blockingTasks: 2 }],
  ['there is no booking', 'booking-not-found, bookingNotFound', null, {}],
  ['the guest hasn’t finished the onboarding', 'no-booking-found', null, { userState: 'newUser' }],
] as const)(
  'when %s, the check-in at the pitch is refused with the reason "%s"',
  (_, told, change, situation) => {
    const refusal = refusePitchCheckin({
      reservation: change ? { ...reservation, ...change } : undefined,
      userState: 'onboarded',
      pitch: '12',
      blockingTasks: 0,
      now: NOW,
      ...situation,
    });
    // Joins the reason in the analytics event and the name of the popup, for example "too-early,
    // tooEarly".
    expect(Object.values(refusal ?? {}).join(', ')).toBe(told);
  },
);
