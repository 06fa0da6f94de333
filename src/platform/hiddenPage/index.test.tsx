import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { WebView } from 'react-native-webview';
import { HiddenPage, type HiddenPageHandle } from '.';

jest.mock('react-native-webview', () => ({ WebView: jest.fn(() => null) }));

test('ignores the end of a page’s process when `reset` has already replaced the page', async () => {
  const ref = createRef<HiddenPageHandle>();
  const onRestart = jest.fn();
  const onLoaded = jest.fn();
  const onHttpError = jest.fn();
  const ignore = () => {};
  await render(
    <HiddenPage
      ref={ref}
      url="https://id.example"
      onMessage={ignore}
      onLoaded={onLoaded}
      onFailed={ignore}
      onHttpError={onHttpError}
      onRestart={onRestart}
    />,
  );
  const page = () => jest.mocked(WebView).mock.lastCall?.[0];
  const end = (ended = page()) =>
    act(async () => ended?.onContentProcessDidTerminate?.({} as never));
  const opens = (url: string) => page()?.onShouldStartLoadWithRequest?.({ url } as never);
  expect([opens('https://id.example'), opens('http://id.example')]).toEqual([true, false]);
  for (const loading of [true, false]) {
    page()?.onNavigationStateChange?.({ url: 'https://id.example/done', loading } as never);
  }
  expect(onLoaded.mock.calls).toEqual([['https://id.example/done']]);
  page()?.onHttpError?.({ nativeEvent: { statusCode: 503 } } as never);
  expect(onHttpError).toHaveBeenCalledWith(503);
  const first = page();
  await act(async () => ref.current?.reset());
  await end(first);
  expect(onRestart).not.toHaveBeenCalled();
  await end();
  expect(onRestart).toHaveBeenCalledTimes(1);
});
