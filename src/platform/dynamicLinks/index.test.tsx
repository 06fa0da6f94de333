import { Linking } from 'react-native';

const host = 'https://open.tovema.example';

test('a link that comes while the app starts waits until somebody asks', async () => {
  const listeners = new Set<(event: { url: string }) => void>();
  jest.spyOn(Linking, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) } as never;
  });
  const open = (url: string) => listeners.forEach(listener => void listener({ url }));
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(`${host}/first`);
  const { dynamicLinks }: typeof import('.') = require('.');

  open(`${host}/second`);
  const initial = dynamicLinks.getInitial(host);
  const hear = jest.fn();
  dynamicLinks.onLink(host, hear);
  expect(await initial).toBe(`${host}/second`);
  expect(hear).not.toHaveBeenCalled();

  open(`${host}/third`);
  expect(hear.mock.calls).toEqual([[`${host}/third`]]);
  expect(await dynamicLinks.getInitial(host)).toBe(`${host}/first`);
});
