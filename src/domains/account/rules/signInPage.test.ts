import { readAddress, readLoadFailure, readMessage, SAPWebviewInject } from './signInPage';

const failed = (error: string, more = {}) => ({ type: 'page failed', error, ...more });

test.each([
  ['ready', { type: 'ready' }],
  ['email-unverified', { type: 'unverified' }],
  ['{"errorCode":403042,"errorMessage":"no"}', failed('invalid_credentials')],
  ['{"errorCode":500026}', failed('no_internet_WebView')],
  ['{"errorCode":206001}', failed('pending_registration')],
  ['{"errorCode":206006}', undefined],
  [
    '{"errorCode":"403042","errorMessage":"a text, not a number"}',
    failed('auth_sdk_error', {
      details: { error_code: '403042', error_message: 'a text, not a number' },
    }),
  ],
  ['{"errorCode":', failed('auth_sdk_error')],
  ['hello', undefined],
])('the sign-in page’s message %s means %j', (text, event) => {
  expect(readMessage(text)).toEqual(event);
});

const home = 'https://app.example/done';
test.each([
  ['https://app.example/done?code=a%2Bb&state=1', { type: 'code', code: 'a+b' }],
  ['https://app.example/done/?state=1&code=a', { type: 'code', code: 'a' }],
  ['https://app.example/done?code=', { type: 'code', code: '' }],
  ['https://app.example/done?code=%E0%A4%A', { type: 'code', code: '' }],
  ['https://app.example/done?state=1', undefined],
  ['https://evil.example/done?code=a', undefined],
  ['https://app.example/done.evil?code=a', undefined],
  ['https://evil.example/?next=https://app.example/done?code=a', undefined],
  [
    'https://id.example/error.html?mode=error&message=Missing%2Bgigya%2Bsession',
    failed('load_error', { leaves: true }),
  ],
  [
    'https://id.example/error.html?mode=error&message=Missing+gigya+session',
    failed('redirect_error_html', { leaves: true }),
  ],
])('the URL %s of the sign-in page means %j', (address, event) => {
  expect(readAddress(address, home)).toEqual(event);
});

test.each([
  ['The Internet connection appears to be offline.', 'no_internet_WebView'],
  ['net::ERR_INTERNET_DISCONNECTED', 'no_internet_WebView'],
  [undefined, 'load_error'],
])('the load error "%s" is reported as %s', (description, error) => {
  expect(readLoadFailure('-2', description)).toMatchObject({ error });
});

function run(script: string, origin: string) {
  const element = (role: string) => ({ value: '', clicks: 0, role });
  const page = {
    username: [element('template'), element('instance')],
    password: [element('template'), element('instance')],
    submit: [element('template'), element('instance')],
  };
  const withMethods = (elements: ReturnType<typeof element>[]) =>
    elements.map(item =>
      Object.assign(item, {
        getAttribute: () => item.role,
        click: () => {
          item.clicks += 1;
        },
      }),
    );
  new Function('location', 'document', script)(
    { origin },
    {
      getElementsByName: (name: 'username' | 'password') => withMethods(page[name]),
      getElementsByClassName: () => withMethods(page.submit),
    },
  );
  return page;
}

test('the script fills in and submits only the form with the role "instance"', () => {
  const password = 'a"b\\c</script>\n\u2028`1`';
  const script = SAPWebviewInject('anna@example.org', password, 'https://id.example');
  const page = run(script, 'https://id.example');
  expect(page.username.map(({ value }) => value)).toEqual(['', 'anna@example.org']);
  expect(page.password.map(({ value }) => value)).toEqual(['', password]);
  expect(page.submit.map(({ clicks }) => clicks)).toEqual([0, 1]);
});

test('the script enters no password on another website', () => {
  const script = SAPWebviewInject('anna@example.org', 'secret', 'https://id.example');
  expect(run(script, 'https://evil.example').password[1]?.value).toBe('');
});
