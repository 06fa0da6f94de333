import { useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { WebView } from 'react-native-webview';
import { inSandbox, sandboxUrl } from '../build';
import type { HiddenPageProps } from './types';

/** What travels in the open could be read, and answered, by anybody. The sandbox is at home. */
const isSafe = (url: string) =>
  /^(https:\/\/|about:)/i.test(url) || (inSandbox && url.startsWith(sandboxUrl('/')));

export type { HiddenPageHandle } from './types';

export function HiddenPage({ ref, url, ...on }: HiddenPageProps) {
  const page = useRef<WebView<object>>(null);
  const newest = useRef(0);
  const [visit, setVisit] = useState(0);
  const reset = () => setVisit(++newest.current);
  useImperativeHandle(ref, () => ({
    inject: script => page.current?.injectJavaScript(`${script}\ntrue;`),
    reset,
  }));
  const restart = () => {
    // An iPhone says it of a page that was taken away, too: that one has its successor already.
    if (visit !== newest.current) return;
    reset();
    on.onRestart?.();
  };
  return (
    <View style={{ position: 'absolute', width: 1, height: 1 }}>
      <WebView<object>
        // A new view for each visit: setting the same address again would load nothing.
        key={visit}
        ref={page}
        source={{ uri: url }}
        // A narrower list would open every other address in the phone's own browser.
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={request => isSafe(request.url)}
        sharedCookiesEnabled
        thirdPartyCookiesEnabled
        domStorageEnabled
        androidLayerType="hardware"
        onMessage={({ nativeEvent }) => on.onMessage(nativeEvent.data, nativeEvent.url)}
        onNavigationStateChange={state => !state.loading && on.onLoaded(state.url)}
        onContentProcessDidTerminate={restart}
        onRenderProcessGone={restart}
        onHttpError={({ nativeEvent }) => on.onHttpError(nativeEvent.statusCode)}
        onError={({ nativeEvent }) =>
          on.onFailed({
            code: String(nativeEvent.code),
            description: nativeEvent.description,
          })
        }
      />
    </View>
  );
}
