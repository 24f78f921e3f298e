/** A page of another origin that tries the web apps' messages. */
export const ELSEWHERE = 'https://elsewhere.example/prize';

/** Gives a page's script `send(type, value)`, which posts a message in the form that the app reads. */
export const postToApp = `const send = (type, value) =>
  window.postMessage(encodeURIComponent(encodeURIComponent(JSON.stringify({ type, value }))), '*');`;
