import { generateGuid } from './random';

test('generateGuid keeps leading zeros', () => {
  expect(generateGuid(() => 0)).toBe('00000000-0000-0000-0000-000000000000');
  expect(generateGuid(() => 0.999999999)).toBe('ffffffff-ffff-ffff-ffff-ffffffffffff');
  expect(generateGuid()).toMatch(/^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/);
});
