/*
 * Builds the community's page as one HTML string with style and script inlined. In the browser,
 * the script loads the feed with the session's token, can renew the tokens and pass them to the
 * app, and shows what the app sends back. `communityPage` declares `service` and `session` ahead
 * of the script because its functions read both, and `renew` writes the new tokens into `session`,
 * so the next look at the feed uses them.
 */
import { ELSEWHERE, postToApp } from '../webApp';

/**
 * The column layout gives `main` the height that is left and its own scrolling, so the header
 * stays in view.
 */
const style = `
  html, body { height: 100%; margin: 0; }
  body { display: flex; flex-direction: column; font: 15px/1.4 system-ui, sans-serif; color: #20232c; background: #f3f4f6; }
  header { padding: 14px 16px; color: #fff; background: #d42625; }
  h1 { margin: 0; font-size: 20px; }
  p { margin: 2px 0; }
  main { flex: 1; overflow-y: auto; }
  nav, article { margin: 12px; padding: 12px 14px; border-radius: 12px; background: #fff; }
  button { margin: 0 4px 6px 0; padding: 8px 12px; border: 1px solid #c6cad3; border-radius: 18px; font: inherit; font-size: 13px; background: none; }
  a { margin-right: 14px; font-size: 13px; color: #0b6bcb; }
  img { display: block; width: 100%; margin-top: 8px; border-radius: 8px; }`;

/**
 * Runs in the page, so nothing in it is type-checked here. `showFeed` swaps the posts only once
 * the whole answer is in, so a failed request leaves the old ones standing, and it sets names and
 * texts as `textContent`, so markup in them shows as plain text. `hear` takes the app's messages
 * from the bridge object and from both `window` and `document`: a language is shown as such, and
 * anything else is read as a position, where a code other than 1 means that there is none. A
 * latitude of 52.52 is shown as 52.5200.
 */
const script = `
  ${postToApp}
  const say = (id, text) => (document.getElementById(id).textContent = text);
  const element = (tag, fields) => Object.assign(document.createElement(tag), fields);

  async function ask(path, request) {
    const answer = await fetch(service + path, request);
    if (!answer.ok) throw new Error('The service answers ' + answer.status);
    return answer.json();
  }

  async function showFeed() {
    const { name, posts } = await ask('/v1/news/feed', { headers: { Authorization: 'Bearer ' + session.token } });
    say('who', 'Signed in as ' + name);
    document.getElementById('posts').replaceChildren(...posts.map(({ author, text, picture }) => {
      const post = element('article');
      post.append(element('b', { textContent: author }), element('p', { textContent: text }));
      if (picture) post.append(element('img', { src: picture, alt: 'Picture by ' + author }));
      return post;
    }));
  }

  async function renew() {
    const tokens = await ask('/v2/accounts/token?grant_type=refresh_token', {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ client_id: session.client_id, grant_type: 'refresh_token', refresh_token: session.refresh_token }),
    });
    Object.assign(session, { token: tokens.access_token, refresh_token: tokens.refresh_token });
    send('NEW_TOKEN_RECEIVED', tokens);
    say('status', 'The app has new tokens');
  }

  function hear({ type, language, code, data, error }) {
    if (type === 'language') say('language', 'Language: ' + language);
    else if (code !== 1) say('status', 'No position: ' + error);
    else say('status', 'You are at ' + data.latitude.toFixed(4) + ', ' + data.longitude.toFixed(4) + (data.isGoogle ? ' (Google)' : ' (Baidu)'));
  }
  window.WebViewBridge = { onMessage: hear };
  for (const listener of [window, document]) listener.addEventListener('message', ({ data }) => hear(JSON.parse(data)));

  const look = () => showFeed().catch(({ message }) => say('who', 'Not signed in. ' + message));
  look();
  // The page isn't told when its tab is opened again.
  document.documentElement.addEventListener('pointerenter', look);`;

/**
 * JSON also serves as a script literal, but a value that holds a closing script tag would end the
 * element early. With each "<" written as an escape, the HTML parser sees no tag and the script
 * still reads the same text: "a<b" comes back as "a<b".
 */
const inScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/** The community's web app, for whom the query's tokens were given to. */
export const communityPage = (
  service: string,
  query: Record<string, string>,
): string => `<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>${style}</style>
<header>
  <h1>Quillmor Community</h1>
  <p id="who">&nbsp;</p>
  <p id="language">&nbsp;</p>
</header>
<main>
  <nav>
    <button onclick="window.postMessage('get/position', '*')">Where am I?</button>
    <button onclick="renew().catch(({ message }) => say('status', message))">Renew the tokens</button>
    <button onclick="send('LOGOUT')">Sign out</button>
    <p id="status" role="status"></p>
    <a href="mailto:community@quillmor.example">Write to us</a>
    <a href="${ELSEWHERE}">Win a watch</a>
  </nav>
  <div id="posts"></div>
</main>
<script>
  const service = ${inScript(service)};
  const session = ${inScript(query)};
  ${script}
</script>`;
