import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { call } from '../page';
import type { WebPage } from '../phonePort';
import type { WebViewProps } from './WebViewProps';

/** What the page in the frame tells the view. */
type Told = { loaded?: true; link?: string; message?: string };

/** Gives a page what a phone's web view would: its address as a base, the way to the app, and a hold on its links. */
const inView = ({ address, html }: WebPage, script: string) =>
  html.replace(
    /^(<!doctype html>)?/i,
    (doctype) => `${doctype}<base href="${address.replaceAll('"', '%22')}"><script>{
      const tell = (told) => parent.postMessage(told, '*');
      window.ReactNativeWebView = { postMessage: (text) => tell({ message: String(text) }) };
      addEventListener('message', (event) => {
        if (event.source !== parent) return;
        event.stopImmediatePropagation();
        new Function(event.data)();
      });
      addEventListener('click', (event) => {
        const link = event.target.closest('a[href]');
        if (!link || event.defaultPrevented) return;
        event.preventDefault();
        tell({ link: link.href });
      });
      addEventListener('load', () => { ${script}; tell({ loaded: true }); });
    }</script>`,
  );

export const WebView = (props: WebViewProps) => <Frame key={props.address} {...props} />;

/**
 * A frame that loads by itself would pass by the simulated network and tell of no failure. So the simulated phone
 * fetches each page, and the frame only shows it, walled off from the app.
 */
function Frame({ ref, address, title, appName, script, ...on }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [wanted, setWanted] = useState({ address });
  const [shown, setShown] = useState<WebPage & { visit: number }>();

  const fail = useEffectEvent(() => on.onFail());
  useEffect(() => {
    let isWanted = true;
    call<WebPage>('WebPages', 'load', wanted.address, appName).then(
      (page) => isWanted && setShown((last) => ({ ...page, visit: (last?.visit ?? 0) + 1 })),
      () => isWanted && fail(),
    );
    return () => {
      isWanted = false;
    };
  }, [wanted, appName]);

  const hear = useEffectEvent(({ source, data }: MessageEvent<Told>) => {
    if (!shown || source !== frame.current?.contentWindow) return;
    if (data.loaded) on.onLoad();
    if (data.link && on.mayLoad(data.link)) setWanted({ address: data.link });
    if (data.message !== undefined) on.onMessage(data.message, shown.address);
  });
  useEffect(() => {
    const listener = (event: MessageEvent<Told>) => hear(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  useImperativeHandle(ref, () => ({
    run(code, origin) {
      if (shown && new URL(shown.address).origin === origin)
        frame.current?.contentWindow?.postMessage(code, '*');
    },
  }));

  if (!shown) return null;
  return (
    <iframe
      key={shown.visit}
      ref={frame}
      title={title}
      sandbox="allow-scripts"
      srcDoc={inView(shown, script)}
      // A snapshot copies the whole document, and would run the page a second time.
      data-html2canvas-ignore
      style={{ flex: 1, width: '100%', minHeight: 0, border: 0 }}
    />
  );
}
