import Constants from 'expo-constants';
import { useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { KeyboardAvoidingView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebView as PhoneWebView } from 'react-native-webview';
import { hostOS } from '../host';
import type { WebViewProps } from './WebViewProps';

/** The package hands whatever isn't on this list to other apps, before it asks our filter. */
const everyOrigin = ['*'];

/** The phone's web view. Pages are never taken from its cache. */
export function WebView({ ref, address, title, appName, scrolls, script, ...on }: WebViewProps) {
  const view = useRef<PhoneWebView>(null);
  const source = useMemo(
    () => ({ uri: address, headers: { 'Cache-Control': 'no-cache' } }),
    [address],
  );
  const [ownName, setOwnName] = useState<string>();
  useEffect(() => {
    Constants.getWebViewUserAgentAsync().then(
      (name) => setOwnName(name ?? ''),
      () => setOwnName(''),
    );
  }, []);
  useImperativeHandle(ref, () => ({
    run: (code, origin) =>
      view.current?.injectJavaScript(
        `if (location.origin === ${JSON.stringify(origin)}) { ${code} } true;`,
      ),
  }));

  const { top } = useSafeAreaInsets();

  if (ownName === undefined) return null;
  const page = (
    <PhoneWebView
      ref={view}
      accessibilityLabel={title}
      source={source}
      userAgent={`${appName} ${ownName}`}
      domStorageEnabled
      bounces={false}
      overScrollMode="never"
      scrollEnabled={scrolls}
      scalesPageToFit={hostOS() === 'android'}
      injectedJavaScript={`${script}; true;`}
      originWhitelist={everyOrigin}
      // Android would open a link to a new window in the browser, past the filter.
      setSupportMultipleWindows={false}
      onShouldStartLoadWithRequest={({ url }) => on.mayLoad(url)}
      onLoad={() => on.onLoad()}
      onError={() => on.onFail()}
      onHttpError={() => on.onFail()}
      onRenderProcessGone={() => on.onFail()}
      onContentProcessDidTerminate={() => on.onFail()}
      onMessage={({ nativeEvent }) => on.onMessage(nativeEvent.data, nativeEvent.url)}
    />
  );
  if (hostOS() === 'ios') return page;
  // Android lays the keyboard over the page, and over the field that is typed in.
  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={top} style={{ flex: 1 }}>
      {page}
    </KeyboardAvoidingView>
  );
}
