import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { AppConstants } from '@/app/config/AppConstants';
import { credentials } from '@/app/store/credentials';
import type { AppDispatch } from '@/app/store/types/RootState';
import { hostOS } from '@/platform/host';
import { WebView } from '@/platform/views/WebView';
import type { WebViewHandle } from '@/platform/views/WebViewProps';
import { unauthorizedAction } from '@/services/account/signOut';
import { storeNewTokenFromWebView } from '@/services/account/storeNewTokenFromWebView';
import { asTokenSet } from '@/services/account/tokenSet';
import { i18n, Icon, mixin, themes, Touchable } from '@/ui';
import { isWebAddress, originOf } from './addresses';
import { readMessage, type WebBridgeMessage } from './messages';

/** A web app posts as it would in a browser. */
const FORWARD_MESSAGES =
  'window.postMessage = function (data) { window.ReactNativeWebView.postMessage(String(data)); }';

export interface WebAppHandle {
  /** Opens the web app anew, wherever its links have led. */
  reload: () => void;
  /** The same once the app has renewed the tokens: those that the page was given can't be renewed any more. */
  reloadWhenRenewed: () => void;
  /** Sends JSON text to the page's message event. */
  post: (message: object) => void;
  /** Calls `WebViewBridge.onMessage` of the page. */
  hand: (message: object) => void;
}

interface WebAppProps {
  ref?: Ref<WebAppHandle>;
  /** Asked at each opening: the address holds the tokens of that moment. Only pages of its origin are obeyed and answered. */
  addressNow: () => string;
  title: string;
  scrolls?: boolean;
  /** After each page that has loaded. */
  onLoad?: () => void;
  /** Hears all but new tokens and the sign-out, which are seen to here. */
  onMessage: (message: WebBridgeMessage) => void;
  /** For a web app that has the only button that leaves it: the way out until it is there. */
  onClose?: () => void;
}

/** A web app of the service inside the app, and the bridge between the two. */
export function WebApp({ ref, ...props }: WebAppProps) {
  const { addressNow, title, scrolls = true, onLoad, onMessage, onClose } = props;
  const dispatch = useDispatch<AppDispatch>();
  const view = useRef<WebViewHandle>(null);
  const [visit, setVisit] = useState(() => ({ address: addressNow(), count: 1 }));
  const [loaded, setLoaded] = useState<number>();
  const [failed, setFailed] = useState<number>();
  const origin = originOf(visit.address);

  const held = useRef(credentials.get('refreshToken'));
  const reload = () => {
    held.current = credentials.get('refreshToken');
    setVisit(({ count }) => ({ address: addressNow(), count: count + 1 }));
  };
  const run = (script: string) => origin && view.current?.run(script, origin);
  useImperativeHandle(ref, () => ({
    reload,
    reloadWhenRenewed: () => held.current !== credentials.get('refreshToken') && reload(),
    post(message) {
      const listener = hostOS() === 'android' ? 'document' : 'window';
      const data = JSON.stringify(JSON.stringify(message));
      run(`${listener}.dispatchEvent(new MessageEvent('message', { data: ${data} }));`);
    },
    hand: (message) => void run(`window.WebViewBridge.onMessage(${JSON.stringify(message)});`),
  }));

  function hear(text: string, sender: string) {
    const message = origin && originOf(sender) === origin && readMessage(text);
    if (!message) return;
    if (message.type === 'NEW_TOKEN_RECEIVED') {
      const tokens = asTokenSet(message.value);
      if (tokens) dispatch(storeNewTokenFromWebView(tokens));
      held.current = credentials.get('refreshToken');
    } else if (message.type === 'LOGOUT') void dispatch(unauthorizedAction());
    else onMessage(message);
  }

  // A build without the web app's host has no address to load.
  const hasFailed = failed === visit.count || !origin;
  return (
    <View style={styles.page}>
      {!hasFailed && (
        <WebView
          key={visit.count}
          ref={view}
          address={visit.address}
          title={title}
          appName={AppConstants.userAgent}
          scrolls={scrolls}
          script={FORWARD_MESSAGES}
          mayLoad={isWebAddress}
          onLoad={() => {
            setLoaded(visit.count);
            onLoad?.();
          }}
          onFail={() => setFailed(visit.count)}
          onMessage={hear}
        />
      )}
      {(hasFailed || loaded !== visit.count) && (
        <View style={styles.layer}>
          {onClose && (
            <Icon name="close" size={mixin.zoom(32)} style={styles.close} onPress={onClose} />
          )}
          {hasFailed ? (
            <Touchable onPress={reload} style={styles.button}>
              <Text style={styles.refresh}>{i18n.t('refresh')}</Text>
            </Touchable>
          ) : (
            <ActivityIndicator size="large" color={themes.color.red} />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themes.color.white },
  layer: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themes.color.white,
  },
  // Level with what a page lays over the other corner.
  close: { position: 'absolute', top: 70 - mixin.zoom(16), left: mixin.zoom(16) },
  button: { padding: 20 },
  refresh: { ...mixin.lightFont(22), lineHeight: mixin.fontSize(28) },
});
