import { CLIENT_BUG } from './graphql.ts';
import { born } from './samples/dates.ts';
import { samples } from './samples/index.ts';
import { queryOf } from './signingIn.ts';
import { anna, ask, authorize, call, log, post, sandbox, signIn, submit } from './testing.ts';

const renew = `mutation refresh($token: String!) {
  refreshToken(refreshToken: $token) { accessToken refreshToken }
}`;
const profile = '{ profile { firstName emailAddress } }';

test('rejects an expired access token, and accepts a refresh token once', async () => {
  const token = await signIn();
  expect(await ask('identity', profile, {}, token.accessToken)).toEqual({
    data: { profile: { firstName: 'Anna', emailAddress: anna.username } },
  });

  await post('/sandbox/state', { accessTokenSeconds: 0 });
  const refusal = { errors: [{ message: 'invalid access token', errorCode: 4 }] };
  expect(await ask('identity', profile, {}, token.accessToken)).toEqual(refusal);
  expect(await ask('identity', profile)).toEqual(refusal);
  await post('/sandbox/state', { accessTokenSeconds: 60 });

  const renewed = await ask('identity', renew, { token: token.refreshToken });
  const { accessToken } = renewed.data.refreshToken;
  expect((await ask('identity', profile, {}, accessToken)).errors).toBeUndefined();
  const again = await ask('identity', renew, { token: token.refreshToken });
  expect(again.errors[0].errorCode).toBe(4);
});

test('returns the new values of a booking after a mutation', async () => {
  const { accessToken } = await signIn();
  const read = async () => {
    const query = `{ reservation(brand: TVK, languageCode: "de", bookingReference: "41250001") {
      status iceName smartlockAvailability checkinTimes { time text selected }
      checklist { needsToPay needsArrivalTime needsCompanyRegistration }
      travelCompanions { sequenceNumber firstName isComplete ageCategory }
    } }`;
    return (await ask('reservation', query, {}, accessToken)).data.reservation;
  };
  const change = async (name: string, type: string, request: object) => {
    const query = `mutation ($request: ${type}) { ${name}(${type[0]?.toLowerCase()}${type.slice(1)}: $request) { success } }`;
    const variables = { request: { bookingReference: '41250001', ...request } };
    const answer = await ask('reservation', query, variables, accessToken);
    expect(answer).toEqual({ data: { [name]: { success: true } } });
  };

  const before = await read();
  expect(before.smartlockAvailability).toBe('availableButPendingTasks');
  expect(before.checklist).toEqual({
    needsToPay: true,
    needsArrivalTime: true,
    needsCompanyRegistration: true,
  });

  await change('updateMainTenant', 'UpdateMainTenantRequest', {
    iceName: 'Oma',
    icePhoneNumber: '0612345678',
  });
  await change('updateArrivalTime', 'UpdateArrivalTimeRequest', {
    arrivalTime: before.checkinTimes[4].time,
  });
  const address = { city: 'Ede', houseNumberString: '1', postalCode: '6711 AA', street: 'Laan' };
  await change('updateTravelCompanion', 'UpdateTravelCompanionRequest', {
    guest: {
      sequenceNumber: 3,
      firstName: 'Casper',
      lastName: 'Vries',
      birthDate: born(9),
      gender: 1,
      address,
    },
  });
  await call('/my-stay/41250001', { method: 'POST' });
  await change('checkinNow', 'CheckinNowRequest', {});

  expect(await read()).toMatchObject({
    status: 'ARRIVED',
    iceName: 'Oma',
    smartlockAvailability: 'available',
    checklist: { needsToPay: false, needsArrivalTime: false, needsCompanyRegistration: false },
    checkinTimes: [{}, {}, {}, {}, { text: 'Nach 20:00', selected: true }, {}],
    travelCompanions: [
      { sequenceNumber: 2, firstName: 'Ben' },
      { sequenceNumber: 3, firstName: 'Casper', isComplete: true, ageCategory: 'CHILD' },
    ],
  });
});

test('rejects queries and mutations for another guest’s booking', async () => {
  const { accessToken } = await signIn({ username: 'bob@example.org', password: 'welcome-Bob1' });
  const ofAnna = 'bookingReference: "41250001"';
  const read = `{ reservation(brand: TVK, languageCode: "nl", ${ofAnna}) { iceName } pinCode(${ofAnna}) }`;
  expect((await ask('reservation', read, {}, accessToken)).data).toEqual({
    reservation: null,
    pinCode: null,
  });
  const checkin = `mutation { checkinNow(checkinNowRequest: { ${ofAnna} }) { success } }`;
  expect((await ask('reservation', checkin, {}, accessToken)).data.checkinNow.success).toBe(false);
  const attach = `mutation { attachReservation(attachReservationRequest: { ${ofAnna} }) { success maskedEmail } }`;
  expect((await ask('reservation', attach, {}, accessToken)).data.attachReservation).toEqual({
    success: false,
    maskedEmail: 'a***a@example.org',
  });
});

test.each([
  ['reservation', 'mutation { checkinNow { success } }', 'checkinNowRequest is missing'],
  ['reservation', '{ reservationMeta(bookingReference: "1") { status } }', 'needless access token'],
  ['park', '{ parks(cultureCode: "nl") { id } }', 'cultureCode "nl"'],
  ['park', '{ units(parkCode: "PK") { lat } }', 'parkCode "PK" is unknown'],
  [
    'park',
    'mutation { blockTable(blockRequest: { restaurant_id: "hoeve", guests: 0, timeslot: 1, device_id: "1" }) { status } }',
    'guests "0"',
  ],
])(
  'the %s service rejects a request that breaks the contract: %s',
  async (service, query, message) => {
    const token = service === 'park' ? undefined : (await signIn()).accessToken;
    const errors = [{ message: CLIENT_BUG + message }];
    expect(await ask(service, query, {}, token)).toEqual({ errors });
  },
);

test('adds a booking to the account of its guest', async () => {
  const dirk = { username: 'dirk@example.org', password: 'welcome-Dirk1' };
  const { accessToken, uuid } = await signIn(dirk);
  const list = `{ reservations(uuid: "${uuid}", brand: TVK, languageCode: "nl", includeCancelled: true, includePast: true) { bookingReference } }`;
  expect((await ask('reservation', list, {}, accessToken)).data.reservations).toEqual([]);
  const attach = `mutation { attachReservation(attachReservationRequest: { bookingReference: "41250099" }) { success } }`;
  expect((await ask('reservation', attach, {}, accessToken)).data).toEqual({
    attachReservation: { success: true },
  });
  expect((await ask('reservation', list, {}, accessToken)).data.reservations).toEqual([
    { bookingReference: '41250099' },
  ]);
});

test('activates a new account with the code from the email', async () => {
  const create = `mutation ($request: CreateAccountRequest) {
    createAccount(request: $request, brand: TVK, cultureCode: "nl-NL") { success vToken }
  }`;
  const gina = { username: 'gina@example.org', password: 'a"b\\c</script>' };
  const request = {
    email: gina.username,
    password: gina.password,
    firstName: 'Gina',
    lastName: 'Roos',
    gender: 2,
  };
  const { createAccount } = (await ask('identity', create, { request })).data;
  expect((await ask('identity', create, { request })).errors[0].errorCode).toBe(5);
  expect((await submit(gina)).tell).toBe('email-unverified');

  const activate = `mutation ($request: ActivateAccountRequest) { activateAccount(request: $request) { success } }`;
  const { code } = (await log()).findLast(({ event }) => event === 'mail') ?? {};
  const wrong = { code: '000000', token: createAccount.vToken };
  const refused = await ask('identity', activate, { request: wrong });
  expect(refused.errors[0].message).toBe('invalid credentials');
  await ask('identity', activate, { request: { ...wrong, code } });

  const { accessToken } = await signIn(gina);
  expect((await ask('identity', profile, {}, accessToken)).data.profile.firstName).toBe('Gina');
  expect(JSON.stringify(await log())).not.toContain('script>');
});

test('sends the prepared responses with the requested fields only', async () => {
  const { accessToken } = await signIn();
  const list =
    '{ bookings: reservations(uuid: "u-anna", brand: TVK, languageCode: "nl", includeCancelled: true, includePast: true) { status } }';
  const data = [{ status: 'CANCELLED', parkCode: 'PKA' }];
  await post('/sandbox/next', { operation: 'reservations', data });
  await post('/sandbox/next', { operation: 'reservations', errorCode: 4, message: 'no' });
  await post('/sandbox/next', { operation: 'reservations', status: 503 });
  const answers = [];
  for (let i = 0; i < 4; i++) {
    const { status, json } = await post('/reservation/graphql', { query: list }, accessToken);
    answers.push([status, json.data?.bookings ?? json.errors[0].errorCode]);
  }
  expect(answers).toEqual([
    [200, [{ status: 'CANCELLED' }]],
    [200, 4],
    [503, undefined],
    [200, [{ status: 'BOOKED' }]],
  ]);
});

test('the sign-in page redirects only to the app', async () => {
  const elsewhere = authorize().replace(sandbox.url, 'https://elsewhere.example');
  const { headers } = await call(elsewhere);
  expect(headers.get('location')).toContain('error.html?mode=error');
  const refused = await post(`/login/sandbox/sign-in${queryOf(elsewhere)}`, anna);
  expect(refused.json.redirect).toBeUndefined();
});

test('rejects a change of an unknown field in the sample data', async () => {
  const slip = await post('/sandbox/state', { bookings: { 41250001: { arivalDate: 1 } } });
  expect(slip).toMatchObject({
    status: 400,
    json: { error: expect.stringContaining('arivalDate') },
  });
});

test('a request can’t change the prototype of all records', async () => {
  const change = '{"config": {"__proto__": {"toString": "broken"}}}';
  expect((await call('/sandbox/state', { method: 'POST', body: change })).status).toBe(400);
  expect(`${{}}`).toBe('[object Object]');
});

test('every park with a booking has a printed map', async () => {
  const parks = new Set(Object.values(samples().bookings).map(({ parkCode }) => parkCode));
  const plans = [...parks].map(code => call(`/-/media/Files/${code}/${code}_Plat.pdf`));
  for (const { headers } of await Promise.all(plans)) {
    expect(headers.get('content-type')).toBe('application/pdf');
  }
});
