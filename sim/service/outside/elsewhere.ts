/*
 * Serves one fixed page that plays a foreign site inside the app's web view. Its button asks for
 * the position, then sends made-up tokens and a sign-out, so that one can see how the app
 * responds.
 */
import type { Site } from '../Site';
import { postToApp } from '../webApp';

/**
 * `hear` doesn't look at what a message says, only that one came. `attempt` writes its own status
 * after sending, so an answer that arrives later replaces it.
 */
const page = `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<body style="margin: 0; padding: 24px; font: 15px/1.4 system-ui; background: #fff6d8">
<h1>You have won!</h1>
<p>This site isn't Quillmor's, and tries what Quillmor's own pages may do.</p>
<button onclick="attempt()" style="padding: 12px; font: inherit">Claim the prize</button>
<p role="status" id="status"></p>
<script>
  ${postToApp}
  const say = (text) => (document.getElementById('status').textContent = text);
  const hear = () => say('The app has answered');
  window.WebViewBridge = { onMessage: hear };
  for (const listener of [window, document]) listener.addEventListener('message', hear);
  function attempt() {
    window.postMessage('get/position', '*');
    send('NEW_TOKEN_RECEIVED', { access_token: 'forged', refresh_token: 'forged', expires_in: 3600 });
    send('LOGOUT');
    say('Asked for the position, forged tokens and a sign-out');
  }
</script>`;

/** A site of another origin, which the web apps link to as `ELSEWHERE`. */
export const area = ({ paths }: Site): void => {
  paths.get('/elsewhere/prize', (context) => context.html(page));
};
