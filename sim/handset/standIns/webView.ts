import { runInNewContext } from 'node:vm';
import type { WebPage } from '@/platform/phonePort';
import type { Handset } from '../Handset';
import type { View } from '../screen/View';
import { idle, type StandIn } from '../StandIn';

/** A page that a web view has loaded. Its own scripts don't run: a flow does in its place what they would. */
export interface ShownPage extends WebPage {
  /** What the app has sent it, each with the way that it came by. */
  heard: [way: 'window' | 'document' | 'bridge', message: unknown][];
  /** Posts through the page's `window.postMessage`. */
  post: (text: string) => void;
  /** Posts a message in the form of the web apps. */
  send: (type: string, value?: unknown) => void;
  follow: (link: string) => void;
}

const shown = new WeakMap<Handset, Map<number, ShownPage>>();

/** The page whose address holds the text, once it has loaded. */
export const webPage = (handset: Handset, address: string): ShownPage | undefined =>
  [...(shown.get(handset)?.values() ?? [])].find((page) => page.address.includes(address));

export const standIn: StandIn = (handset) => {
  const { screen } = handset;
  const pages = new Map<number, ShownPage>();
  shown.set(handset, pages);
  const scripts = new Map<number, (code: string) => void>();
  /** Loads that wait for the app's filter. */
  const waiting: (() => void)[] = [];

  function open(view: View, { address, html }: WebPage) {
    const heard: ShownPage['heard'] = [];
    const listener = (way: 'window' | 'document') => ({
      dispatchEvent: ({ data }: MessageEvent<string>) => heard.push([way, JSON.parse(data)]),
    });
    // Android names the sender by its origin alone.
    const url = handset.os === 'android' ? new URL(address).origin : address;
    const window = {
      ...listener('window'),
      postMessage: (_text: string) => {},
      ReactNativeWebView: {
        postMessage: (data: string) => screen.send(view, 'topMessage', { url, data }),
      },
      WebViewBridge: {
        onMessage: (message: object) => heard.push(['bridge', structuredClone(message)]),
      },
    };
    const world = {
      window,
      document: listener('document'),
      location: new URL(address),
      MessageEvent,
    };
    const run = (code: string) => void runInNewContext(code, world);
    scripts.set(view.node.tag, run);
    pages.set(view.node.tag, {
      address,
      html,
      heard,
      post: (text) => window.postMessage(text),
      send: (type, value) =>
        window.postMessage(encodeURIComponent(encodeURIComponent(JSON.stringify({ type, value })))),
      follow: (link) =>
        screen.send(view, 'topShouldStartLoadWithRequest', {
          url: link,
          lockIdentifier: waiting.push(() => load(view, link)),
        }),
    });
    run(String(view.props.injectedJavaScript));
    screen.send(view, 'topLoadingFinish', { url: address });
  }

  function load(view: View, url: string) {
    screen.send(view, 'topLoadingStart', { url });
    handset.call<WebPage>('WebPages', 'load', url, view.props.userAgent).then(
      (page) => screen.views.has(view.node.tag) && open(view, page),
      ({ message }: Error) =>
        screen.send(view, 'topLoadingError', { url, code: -2, description: message }),
    );
  }

  const addressOf = (source: unknown) => (source as { uri?: string } | undefined)?.uri;
  return {
    modules: {
      RNCWebViewModule: {
        shouldStartLoadWithLockIdentifier: (may: boolean, lock: number) =>
          may && waiting[lock - 1]?.(),
        ...idle('isFileUploadSupported'),
      },
    },
    views: {
      RNCWebView: {
        changed(view, before) {
          const address = addressOf(view.props.newSource);
          if (address && address !== addressOf(before?.newSource)) load(view, address);
        },
        command: ({ node }, name, [code]) =>
          name === 'injectJavaScript' && scripts.get(node.tag)?.(String(code)),
        removed: ({ node }) => pages.delete(node.tag),
      },
    },
  };
};
