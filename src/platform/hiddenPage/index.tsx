import { useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { WebView } from 'react-native-webview';
import { inSandbox, sandboxUrl } from '../build';
import type { HiddenPageProps } from './types';

/**
 * Returns whether the hidden page may open the URL. Allowed are HTTPS, the browser's own pages such
 * as "about:blank" and, in a sandbox build, the local sandbox.
 */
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
    // The system has ended the page's process. iOS can report this late, so the report is ignored
    // if `reset` has already replaced the page.
    if (visit !== newest.current) return;
    reset();
    on.onRestart?.();
  };
  return (
    <View style={{ position: 'absolute', width: 1, height: 1 }}>
      <WebView<object>
        // Creates a new web view when `visit` changes, because setting the same URL again loads
        // nothing.
        key={visit}
        ref={page}
        source={{ uri: url }}
        // Accepts all URLs, because the library opens every URL that isn’t in this list in the
        // phone’s browser. `isSafe` rejects unsafe URLs instead.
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
