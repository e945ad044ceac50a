/*
 * Drives the help articles in two places: the help center, which opens as a separate browser page,
 * and the frames inside the app. Both tests share one signed-in page, prepared once at the top
 * before either runs. The second test takes the article ids from the index that the app serves,
 * opens them one after another and checks each with the same helper. Two ids are left out of that
 * loop.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startApp } from './support/app.ts';
import { waitForHome } from './support/home.ts';
import { sendAs } from './support/service.ts';
import { signInQuietly } from './support/session.ts';
import { openSetting } from './support/settings.ts';
import { button } from './support/signIn.ts';
import { steer } from './tour/phone.ts';
import { IN_FRONT } from './support/hands.ts';

/**
 * The loop over the index skips this article because the end of the same test reaches it by
 * pressing through from an account's status.
 */
const ABOUT_BANKS = '1030';
/**
 * The app links to this article by its web address. So the article opens in the phone's browser,
 * and not inside the app.
 */
const ABOUT_CANCELLING = '1031';

const app = await startApp({ after });
const page = await signInQuietly(app);
// Removes the timer that ends the loading indicator after four seconds. Only the article itself can
// now end it.
await page.addInitScript(() => {
  // Keeps the original function, since the replacement must still pass on every other delay.
  const start = window.setTimeout;
  Object.assign(window, {
    setTimeout: (run: () => void, ms?: number, ...values: unknown[]) =>
      ms === 4000 ? 0 : start(run, ms, ...values),
  });
});
const phone = await steer(page, {});
// An init script runs only when a page loads, so without this reload the replaced timer would not
// be in place.
await page.reload();
await waitForHome(page);

async function seeBareArticle(id: string): Promise<void> {
  const article = page.frameLocator(`iframe[src$="/articles/${id}"]`);
  await article.getByRole('heading', { level: 1 }).waitFor();
  await page.getByLabel('Loading in progress').locator(IN_FRONT).waitFor({ state: 'detached' });
  for (const part of ['.header', '.breadcrumb']) {
    // A missing element also counts as hidden. Waiting for it to be attached first proves that the
    // selector matches something in the loaded article.
    await article.locator(part).waitFor({ state: 'attached' });
    await article.locator(part).waitFor({ state: 'hidden' });
  }
}

test('the search in the help center finds an article', async () => {
  await openSetting(page, 'Help & Privacy');
  // Starts waiting before the click, so the new page can't open unnoticed.
  const [centre] = await Promise.all([
    page.context().waitForEvent('page'),
    button(page, /^Help Center/).click(),
  ]);
  await centre.getByLabel('Search the articles').fill('gray graph');
  await centre.getByRole('button', { name: 'Search' }).click();
  await centre.waitForURL(/q=gray/);
  await centre.getByRole('link', { name: /gray line/i }).click();
  await centre.getByRole('heading', { name: /gray line/i }).waitFor();
  await centre.close();
});

test('every help article opens without the header of the website', async () => {
  const index = await (await fetch(new URL('/www/help', app.url))).text();
  const ids = [...index.matchAll(/\/en\/articles\/([^"]+)"/g)].map(([, id]) => id!);
  // If the pattern matched nothing, the loop below would pass without opening a single article.
  assert.ok(ids.length >= 27);

  for (const helpArticleId of ids.filter((id) => id !== ABOUT_BANKS && id !== ABOUT_CANCELLING)) {
    await phone.take({ open: 'HelpArticleWebView', params: { helpArticleId } });
    await seeBareArticle(helpArticleId);
    await phone.closePopUps();
    await page.locator('iframe').waitFor({ state: 'detached' });
  }

  const { viewer } = await (
    await sendAs(app)
  )('{ viewer { accounts(customType: [checking]) { edges { node { id } } } } }');
  await phone.take({ link: `/dashboard/account/${viewer.accounts.edges[0].node.id}` });
  await phone.take({ press: 'About this status' });
  await phone.take({ press: /^Learn more$/i });
  await seeBareArticle(ABOUT_BANKS);
});
