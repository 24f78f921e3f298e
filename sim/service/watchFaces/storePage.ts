/*
 * Builds the watch face store as one HTML string, with its style and script inside. `storePage`
 * joins a `card` for each face into the list, and the buttons call the `send` that `postToApp`
 * defines in the script, so that taps reach the app as messages. Renewing posts the refresh token
 * to the service: a good answer is handed to the app as new tokens, a refusal signs out. The token
 * is percent-encoded into the script and decoded there, so a quote in it can't end the string
 * around it.
 */
import { ELSEWHERE, postToApp } from '../webApp';

/**
 * `id` both finds the picture and tells the app which face was tapped. A face without `download`
 * is shown with 0 downloads.
 */
interface ListedFace {
  id: string;
  name: string;
  download?: number;
}

const style = `
  * { box-sizing: border-box }
  body { margin: 0; font: 14px/1.4 system-ui, sans-serif; color: #20232c; background: #f4f5f7 }
  header { padding: 6px 16px 14px; background: #fff }
  h1 { margin: 0; font-size: 22px; line-height: 48px }
  header p { margin: 0; color: #6b7078 }
  button, a { padding: 8px 0; border: 0; background: none; font: inherit; color: #d42625; cursor: pointer }
  ul { display: grid; grid-template-columns: 1fr 1fr; gap: 12px; margin: 0; padding: 12px; list-style: none }
  li { padding: 14px 10px 6px; border-radius: 14px; background: #fff; text-align: center }
  img { width: 84%; aspect-ratio: 1; border-radius: 50% }
  h2 { margin: 6px 0 0; font-size: 16px }
  small { display: block; margin-bottom: 8px; color: #6b7078 }
  .get { width: 100%; border-radius: 18px; background: #d42625; color: #fff }
  footer { display: grid; justify-items: center; padding: 4px 16px 32px }`;

/**
 * Every card has the same two button texts, so the `aria-label` adds the face's name to tell them
 * apart. The messages carry the id alone, not the name.
 */
const card = (root: string, { id, name, download = 0 }: ListedFace) => `<li>
  <img src="${root}/web/faces/${id}.png" alt="">
  <h2>${name}</h2><small>Downloads: ${download}</small>
  <button class="get" aria-label="Download ${name}" onclick="send('DOWNLOAD', '${id}')">Download</button>
  <button aria-label="Share ${name}" onclick="send('SHARE', '${id}')">Share</button>
</li>`;

/** The store's web app. It renews the tokens only when asked to: new ones make the app load it again. */
export const storePage = (root: string, faces: ListedFace[], refreshToken: string): string =>
  `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>${style}</style>
<header>
  <button onclick="send('BACK')">‹ Back</button>
  <h1>Watch face store</h1>
  <p>Made by people who wear Quillmor</p>
</header>
<ul>${faces.map((face) => card(root, face)).join('')}</ul>
<footer>
  <a href="mailto:faces@quillmor.example">Write to us</a>
  <a href="${ELSEWHERE}">A site that isn't ours</a>
  <button onclick="renew()">Renew the session</button>
  <button onclick="send('LOGOUT')">Sign out</button>
</footer>
<script>
  ${postToApp}
  async function renew() {
    const body = decodeURIComponent("${encodeURIComponent(refreshToken)}");
    const answer = await fetch('${root}/web/watchfaces/renew', { method: 'POST', body });
    if (answer.ok) send('NEW_TOKEN_RECEIVED', await answer.json());
    else send('LOGOUT');
  }
</script>`;
