import { act, screen } from '@testing-library/react';

/**
 * The page in the web view of that title, once the phone has fetched it. A test's document runs no framed page, so the
 * test says what the page does.
 */
export async function webPage(title: string) {
  const frame = await screen.findByTitle<HTMLIFrameElement>(title);
  const tell = (data: object) =>
    act(
      () =>
        void window.dispatchEvent(
          new MessageEvent('message', { data, source: frame.contentWindow }),
        ),
    );
  const post = (message: string) => tell({ message });
  tell({ loaded: true });
  return {
    frame,
    post,
    send: (type: string, value?: unknown) =>
      post(encodeURIComponent(encodeURIComponent(JSON.stringify({ type, value })))),
    follow: (link: string) => tell({ link }),
  };
}
