import { getParameterByName } from './addresses';

test.each([
  ['code', 'https://x.example/done?code=a+b%2Bc%20d&state=1', 'a b+c d'],
  ['state', 'https://x.example/done?code=a&state=1#code=2', '1'],
  ['code', 'https://x.example/done?code=&state=1', ''],
  ['code', 'https://x.example/done?code', ''],
  ['code', 'https://x.example/done?code=%E0%A4%A', ''],
  ['code', 'https://x.example/done?barcode=1', null],
  ['ids[]', 'https://x.example/?ids[]=7', '7'],
])('getParameterByName(%j, %j) returns %j', (name, address, value) => {
  expect(getParameterByName(name, address)).toBe(value);
});
