import { getRefusal, judgeNumber, readNumber } from './attachReservation';
import { getBookingStatusText } from './bookingStatus';
import { getNightsBadge } from './nightsBadge';
import { getHomepageUrl, getRebookUrl } from './webPages';

test.each([
  ['nog\n*{0}*\n{1}', 5, { top: 'nog', count: '05', bottom: 'nights' }],
  ['*{0}*\n{1}\nto go', 12, { top: '', count: '12', bottom: 'nights\nto go' }],
])(
  'the badge text %j for %s nights is split into the lines above and below the number',
  (text, nights, parts) => {
    expect(getNightsBadge(text, nights, 'nights')).toEqual(parts);
  },
);

test('a booking has a status text after the check-in, after the check-out and when it is cancelled', () => {
  const read = (status: string) => getBookingStatusText(id => id, status);
  expect(['BOOKED', 'ARRIVED', 'DEPARTED', 'CANCELLED'].map(read)).toEqual([
    '',
    'app.launcher.checkedin',
    'app.launcher.checkedout',
    'app.reservations.grouping.cancelled',
  ]);
});

test('removes the spaces from a copied booking reference', () => {
  expect(readNumber(' 4125 0099\u00a0123\n')).toBe('41250099123');
});

test.each([
  ['4125009', 'unfinished'],
  ['41250099', 'valid'],
  ['000123456', 'valid'],
  ['41250099123', 'valid'],
  ['00012345678', 'otherSystem'],
])('the booking reference %s counts as "%s"', (reference, expected) => {
  expect(judgeNumber(reference)).toBe(expected);
});

test.each([
  ['Q400', 'processing', 'queued_reservation'],
  ['W400', 'processing', 'offline_reservation'],
  ['M400', 'notSupported', 'combi_reservation'],
  ['401', 'generic', 'profile_not_found'],
  ['403', 'otherEmail', 'email_not_matching'],
  ['404', 'notFound', 'reservation_not_found'],
  ['', 'generic', 'server_error'],
])(
  'the guest reads why a booking can’t be added when the service returns the error "%s"',
  (message, text, reason) => {
    expect(getRefusal(message)).toEqual({ text: `app.attachreservation.error.${text}`, reason });
  },
);

test('the URL for booking again depends on the park, and its `utm_source` on the brand of the app', () => {
  const text = (id: string) => `https://${id}/{0}`;
  expect(getRebookUrl(text, 'TVK', 'PKA')).toBe(
    'https://app.general.pricesAndAvailability/PKA?utm_source=Tovema-Park-App&utm_medium=app&utm_campaign=Rebook',
  );
  expect(getRebookUrl(text, 'TVK', 'ORX')).toContain('AvailabilityORX/ORX?utm_source=Tovema');
  expect(getRebookUrl(text, 'ORX', 'PKA')).toContain('Availability/PKA?utm_source=Orlimont');
  expect(getHomepageUrl(() => 'https://home', 'ORX')).toBe(
    'https://home?utm_source=Orlimont-Park-App&utm_medium=app&utm_campaign=Retention&utm_content=%2Fpark%2Freservation',
  );
});
