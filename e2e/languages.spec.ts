/*
 * Switches the phone's language and compares the files requested with the text, font and language
 * tag that the app then shows.
 */
import { expect, test } from './simulator';

/** The file of a language is named after it. */
const languageFile = /\/assets\/(cs|de|el|es|fr|he|it|ja|ko|nl|pl|pt|ru|th|zh|zhTw)-[\w-]{8}\.js$/;

test('only the chosen language is fetched, and English stands in when its file is out of reach', async ({
  page,
  app,
}) => {
  const fetched: string[] = [];
  // Stores just the captured name, so a request for any other file adds nothing to the list.
  page.on('request', (request) =>
    fetched.push(...(languageFile.exec(request.url())?.slice(1) ?? [])),
  );
  const language = page.getByLabel('Language');
  const english = app.getByRole('button', { name: 'I ALREADY HAVE AN ACCOUNT' });

  // Swedish has no file of its own, so English shows without a request.
  await language.selectOption('sv-SE');
  await expect(english).toBeVisible();
  expect(fetched).toEqual([]);

  await language.selectOption('de-CH');
  await expect(app.getByText('ICH HABE SCHON EIN KONTO')).toHaveCSS('font-family', /DINPro/);
  expect(fetched).toEqual(['de']);

  await language.selectOption('ja-JP');
  await expect(app.getByText('アカウントをお持ちの方')).toHaveCSS('font-family', /^system-ui/);
  await expect(app.locator('html')).toHaveAttribute('lang', 'ja-JP');
  expect(fetched).toEqual(['de', 'ja']);

  // Greek has not been loaded before, so its file has to be requested now, and that request fails.
  await page.route(languageFile, (route) => route.abort());
  await language.selectOption('el-GR');
  await expect(english).toBeVisible();
});
