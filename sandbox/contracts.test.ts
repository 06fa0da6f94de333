import { existsSync, readFileSync } from 'node:fs';
import {
  buildSchema,
  type GraphQLField,
  type GraphQLInputType,
  type GraphQLSchema,
  type GraphQLType,
  getNamedType,
  isEnumType,
  isInputObjectType,
  isListType,
  isNonNullType,
  isObjectType,
} from 'graphql';
import { date } from './samples/dates.ts';
import { samples } from './samples/index.ts';
import { identity } from './services/identity.ts';
import { park } from './services/park.ts';
import { reservation } from './services/reservation.ts';
import { ask, log, signIn } from './testing.ts';

const schemas = Object.fromEntries(
  ['identity', 'reservation', 'park'].map(name => [
    name,
    buildSchema(readFileSync(`contracts/${name}.graphql`, 'utf8')),
  ]),
);
const services: Record<string, { wantsToken(operation: string): boolean }> = {
  identity,
  reservation,
  park,
};

describe('every operation of the contracts', () => {
  const written = (days: number) => date(days).split('-').reverse().join('-');
  const known: Record<string, unknown> = {
    parkCode: 'PKA',
    parkReservation: 'PKA',
    parkSelected: 'PKA',
    'bikeRentalAvailability.parkCode': 'PKE',
    'bikeRentalAccessoriesAvailability.parkCode': 'PKE',
    'mapMetaData.countryCode': 'nl',
    countryCode: 'NL',
    languageCode: 'nl',
    cultureCode: 'nl-NL',
    'activityMeta.cultureCode': 'dutch',
    'facilityMeta.cultureCode': 'dutch',
    'bikeRentalAvailability.cultureCode': 'nl',
    'bikeRentalAccessoriesAvailability.cultureCode': 'nl',
    brand: 'TVK',
    date: '2030-01-01',
    dateFrom: '2030-01-01',
    dateTill: '2030-01-02',
    startDate: '01-01-2030',
    endDate: '02-01-2030',
    arrivalDate: written(0),
    departureDate: written(4),
    birthDate: 0,
    phone: '+31 999 555 010',
    icePhoneNumber: '+31 999 555 010',
    phoneNumber: '+31 999 555 010',
    phoneMobile: '+31 999 555 010',
    mobile: '+31 999 555 010',
    customer_phone: '+31 999 555 010',
    email: 'nobody@example.org',
    emailAddress: 'nobody@example.org',
    customer_email: 'nobody@example.org',
    uuid: 'u-anna',
    bookingReference: '41250001',
    reservationId: '41250001',
    'facilityMeta.reservationId': 'boats',
    'facilityBookingAvailability.reservationId': 'boats',
    'facilityMenus.restaurantId': 'F3',
    restaurantId: 'hoeve',
    restaurant_id: 'hoeve',
    shopId: 7,
    'shopCategories.shopId': '7',
    'shopPostOrder.shopId': '7',
    accommodationNumber: '12',
    firstName: 'Anna',
    middleName: 'de',
    lastName: 'Vries',
    forWho: 'Cas de Vries',
    mainTenant: 'Anna de Vries',
    travelCompany: '2 grownups, 1 child',
    isCombiBooking: false,
    lateWish: false,
    actionType: 'FeedbackApp',
    appVersion: 'v.100',
    appVersionCode: '1.0.0',
    platform: 'ios',
    rating: 'neutral',
    appLanguage: 'nl-NL',
    guestType: 'single_booker',
    activeKey: 'PERSONAL',
    appAppearance: 'dark',
    keyShown: 'yes',
    keyReady: 'no',
    bookingStatus: 'BOOKED',
  };
  const example = (type: GraphQLInputType, name: string): unknown => {
    if (isNonNullType(type)) return example(type.ofType, name);
    if (isListType(type)) return [example(type.ofType, name)];
    if (isEnumType(type)) return type.getValues()[0]?.value;
    if (name in known) return known[name];
    if (isInputObjectType(type)) {
      const fields = Object.values(type.getFields());
      return Object.fromEntries(fields.map(field => [field.name, example(field.type, field.name)]));
    }
    return { Int: 1, Float: 1, Boolean: true }[String(type)] ?? 'x';
  };
  const selection = (type: GraphQLType): string => {
    const named = getNamedType(type);
    if (!isObjectType(named)) return '';
    const fields = Object.values(named.getFields());
    return `{ ${fields.map(({ name, type }) => name + selection(type)).join(' ')} }`;
  };

  function document(schema: GraphQLSchema, { name, args, type }: GraphQLField<unknown, unknown>) {
    const kind = schema.getMutationType()?.getFields()[name] ? 'mutation' : 'query';
    const declared = args.map(arg => `$${arg.name}: ${arg.type}`).join(', ');
    const given = args.map(arg => `${arg.name}: $${arg.name}`).join(', ');
    const query = args.length
      ? `${kind} (${declared}) { ${name}(${given}) ${selection(type)} }`
      : `${kind} { ${name} ${selection(type)} }`;
    return {
      query,
      variables: Object.fromEntries(
        args.map(arg => [arg.name, known[`${name}.${arg.name}`] ?? example(arg.type, arg.name)]),
      ),
    };
  }

  const operations = Object.entries(schemas).flatMap(([service, schema]) =>
    [schema.getQueryType(), schema.getMutationType()].flatMap(root =>
      Object.values(root?.getFields() ?? {}).map(field => ({
        service,
        name: field.name,
        ...document(schema, field),
      })),
    ),
  );

  test('returns data or one of the expected errors', async () => {
    const broken = jest.spyOn(console, 'error').mockImplementation(() => {});
    const { accessToken } = await signIn();
    const refused: Record<string, string> = {};
    for (const { service, name, query, variables } of operations) {
      const token = services[service]?.wantsToken(name) ? accessToken : undefined;
      const { data, errors } = await ask(service, query, variables, token);
      if (errors) refused[name] = errors[0].message;
      else expect(data).toHaveProperty(name);
    }
    expect(broken.mock.calls).toEqual([]);
    expect((await log()).filter(({ note }) => note)).toEqual([]);
    expect(refused).toEqual({
      userToken: 'invalid authorisation code',
      refreshToken: 'invalid refresh token',
      activateAccount: 'invalid credentials',
      shopPostOrder: 'We do not sell that.',
    });
    // Allows more time, because the test sends one request for each operation.
  }, 30_000);
});

test('the samples have exactly the fields of the contracts', () => {
  const { bookings, parks } = samples();
  const booking = bookings['41250001'];
  const park = parks.PKA;
  const compare = (service: string, types: string[], record: object = {}) => {
    const fields = types.flatMap(type => {
      const found = schemas[service]?.getType(type);
      return isObjectType(found) ? Object.keys(found.getFields()) : [];
    });
    return {
      missing: fields.filter(name => !(name in record)),
      unknown: Object.keys(record).filter(name => !fields.includes(name)),
    };
  };
  const same = { missing: [], unknown: [] };
  expect({
    'samples/stay.ts': compare('reservation', ['Reservation'], booking),
    'samples/stay.ts, main tenant': compare('reservation', ['MainTenant'], booking?.mainTenant),
    'samples/stay.ts, companion': compare(
      'reservation',
      ['TravelCompanion'],
      booking?.travelCompanions[0],
    ),
    'samples/park.ts': compare('park', ['Park', 'ParkListItem'], park),
    'samples/park.ts, unit type': compare('park', ['UnitType'], park?.unitTypes[0]),
    'samples/park.ts, facility': compare('park', ['Facility'], park?.facilities[0]),
  }).toEqual({
    // `unknown` lists fields that the contracts don't have. Only the sandbox itself uses them.
    'samples/stay.ts': { missing: [], unknown: ['account', 'pin', 'keyGuests'] },
    'samples/stay.ts, main tenant': same,
    'samples/stay.ts, companion': same,
    'samples/park.ts': {
      missing: [],
      unknown: ['unitTypes', 'facilities', 'units', 'mapMetaData'],
    },
    'samples/park.ts, unit type': same,
    'samples/park.ts, facility': {
      // `missing` lists fields without a sample value, because no screen shows them.
      missing: [
        'numberOfActivitiesToday',
        'distance',
        'ticketsAvailableAtReception',
        'displayRank',
      ],
      unknown: [],
    },
  });
});

test('every image of the samples exists', () => {
  const named = JSON.stringify(samples()).match(/\/pictures\/[\w-]+\.jpg/g) ?? [];
  const missing = named.filter(picture => !existsSync(`sandbox${picture}`));
  expect(named.length).toBeGreaterThan(0);
  expect(missing).toEqual([]);
});
