import type { Ref } from 'react';

export interface WebViewHandle {
  /** Runs the script in the page, unless the view has gone on to another origin. */
  run: (script: string, origin: string) => void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** Another address loads another page. */
  address: string;
  /** What the view is called for those who can't see it. */
  title: string;
  /** Stands before the web view's own name in the user agent. */
  appName: string;
  /** Whether the view scrolls the page, or leaves that to the page. */
  scrolls: boolean;
  /** Runs in each page when it has loaded. `ReactNativeWebView.postMessage` is its way to `onMessage`. */
  script: string;
  /** What is refused here is opened nowhere. */
  mayLoad: (address: string) => boolean;
  onLoad: () => void;
  /** The page can't be reached, or its server refuses. `onLoad` may follow for the error page. */
  onFail: () => void;
  /** `sender` is the address, or only the origin, of the page or frame that posted. */
  onMessage: (text: string, sender: string) => void;
}
