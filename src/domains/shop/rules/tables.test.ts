import type { Text } from '@/i18n/texts';
import {
  enumerate,
  getBookRequest,
  getRefusal,
  judgeTable,
  nameAllergies,
  type TableValues,
} from './tables';

const family: TableValues = {
  adults: 2,
  kidsYoung: 1,
  kidsOlder: 0,
  kidsChairs: 1,
  day: '2026-07-01',
  timeslot: 1782925200,
  name: 'Anna de Vries',
  phone: '+31612345678',
  email: 'anna@example.org',
  allergy: ['nuts', 'lactose', 'gluten'],
  diet: [],
  dietRemarks: '',
  remarks: 'Window seat',
  hasNoSymptoms: false,
  households: 3,
};
const house = { maxGuests: 6, asksForHealth: false };

test.each<[string, Partial<TableValues>, Partial<typeof house>, string[]]>([
  ['a family', {}, {}, []],
  ['one guest fewer than the maximum', { kidsOlder: 2 }, {}, []],
  ['as many guests as the maximum', { kidsOlder: 3 }, {}, ['adults']],
  ['a single guest', { adults: 1, kidsYoung: 0, kidsChairs: 0 }, {}, []],
  ['children without an adult', { adults: 0 }, {}, ['adults']],
  ['a missing time', { timeslot: undefined }, {}, ['timeslot']],
  ['a missing name', { name: '' }, {}, ['name']],
  ['an incomplete email address', { email: 'anna@' }, {}, ['email']],
  ['a phone number with spaces', { phone: '06 1234 5678' }, {}, ['phone']],
  ['a phone number that is too short', { phone: '12345678' }, {}, ['phone']],
  [
    'a missing answer when the park asks for symptoms',
    {},
    { asksForHealth: true },
    ['hasNoSymptoms'],
  ],
  ['the answer that nobody has symptoms', { hasNoSymptoms: true }, { asksForHealth: true }, []],
])('the form for reserving a table finds the invalid fields: %s', (_, changed, rules, wrong) => {
  expect(judgeTable({ ...family, ...changed }, { ...house, ...rules })).toEqual(wrong);
});

test('the request for a table contains the number of guests, their allergies and their diets', () => {
  // Two small children need only one high chair here, so that the test notices when the request
  // mixes up the two numbers.
  const party: TableValues = { ...family, kidsYoung: 2, diet: ['vegan', 'other'] };
  expect(getBookRequest('hoeve', { ...party, dietRemarks: 'No eggs' }, false)).toEqual({
    restaurant_id: 'hoeve',
    guests: 4,
    timeslot: 1782925200,
    customer_lastname: 'Anna de Vries',
    customer_phone: '+31612345678',
    customer_email: 'anna@example.org',
    customer_notes: 'Window seat',
    additional_data: {
      allergens_allergens: 'nuts, lactose, gluten',
      allergens_diet: 'vegan, other\nRemarks: No eggs',
      children_highchair: 1,
      children_children: [
        { from: 0, to: 3, number: 2 },
        { from: 4, to: 12, number: 0 },
      ],
    },
  });
  expect(getBookRequest('hoeve', family, true).customer_notes).toBe(
    'Window seat\r\ncov_question: agreed\r\ncov_households: 3',
  );
});

const none = { error_code: null, error_explanation: null, field: null };
const wrongField = { ...none, status: 'error', error_code: 'invalid_field' };
test.each([
  ['success', { ...none, status: 'OK' }, undefined, undefined],
  ['anything', { ...none, status: 'OK' }, undefined, undefined],
  ['duplicate_reservation', { ...none, status: 'OK' }, 'full', 'duplicate_reservation'],
  ['success', { ...wrongField, field: 'customer_phone' }, 'phone', 'incorrect phone'],
  ['success', { ...wrongField, field: 'date' }, 'date', 'date too far in the future'],
  ['success', { ...wrongField, field: 'x' }, 'generic', 'invalid field (other than phone)'],
  ['success', { ...none, status: 'error' }, 'generic', 'error without error code'],
  ['success', { ...wrongField, error_code: 'closed' }, 'generic', 'error code: closed'],
  ['success', { ...none, status: 'busy' }, 'generic', 'unexpected status: busy'],
])(
  'when blocking a table returns "%s" and reserving it returns %j, the guest reads the error "%s"',
  (hold, booked, message, reason) => {
    const refusal = message && { message: `app.forms.tablebooking.error.${message}`, reason };
    expect(getRefusal({ status: hold }, booked)).toEqual(refusal);
  },
);

test('joins several allergies with commas and "&"', () => {
  const text: Text = id => id.split('.').pop() ?? '';
  expect(enumerate(nameAllergies(text, family))).toBe('nuts, lactose & gluten');
  expect(enumerate(['nuts'])).toBe('nuts');
  expect(enumerate([])).toBe('');
});
