/*
 * Opens learning articles, videos, slideshows and quizzes from their cards and goes through them
 * as a user would. All tests share one page, so each has to close what it opened before the next
 * can click a card. Two listeners collect failed and foreign requests in one list from the start,
 * and `walk` checks that list after its last item. The events the app reports are read back from
 * the service.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { ITEMS, type Item } from '../service/domains/learning/items.ts';
import { startApp } from './support/app.ts';
import { followLink, signInQuietly } from './support/session.ts';
import { button } from './support/signIn.ts';
import { inFront } from './support/hands.ts';

const app = await startApp({ after });
const page = await signInQuietly(app);

/**
 * Addresses that failed to load. The test also blocks and records requests to other hosts, because
 * learning items must not depend on them.
 */
const failures: string[] = [];
await page.route(
  ({ origin }) => origin !== new URL(app.url).origin,
  (route) => route.abort().then(() => failures.push(route.request().url())),
);
// A blocked request gets no response, so this listener adds only answers with an error status. The
// route above adds the blocked ones.
page.on('response', (response) => response.status() >= 400 && failures.push(response.url()));

/**
 * The comma ends the title inside the label, so a title that merely begins with the same words
 * doesn't match. If several cards in front match, the last one is used.
 */
const card = (title: string) => inFront(page.locator(`[aria-label^="${title},"]`)).last();

/**
 * Filters before it cuts, so other requests between the events don't count. It reads the list once
 * without waiting, so the caller must first wait for the screen that follows the last event.
 * `count` must be above zero, because `slice(-0)` returns the whole list.
 */
async function lastEvents(count: number): Promise<string[]> {
  const sent = await app.service<
    { operation: string; variables: { input: { eventType: string } } }[]
  >('GET', '/test/requests');
  return sent
    .filter(({ operation }) => operation === 'CreateFinancialEducationCenterEvent')
    .slice(-count)
    .map(({ variables }) => variables.input.eventType);
}

test('an article disappears from the dashboard once the user has read and rated it', async () => {
  const article = card('Your first budget in three numbers');
  await article.click();
  // Scrolls to the button without pressing it, because such a button leads away from the article,
  // as the last test shows.
  await button(page, 'Go to Budgets').scrollIntoViewIfNeeded();
  await button(page, 'Like').click();
  await page.getByText('Thanks for your feedback!').waitFor();
  await button(page, 'Close Article').click();
  // Another card proves that the dashboard is back. Without this wait, the article's card could
  // count as gone merely because no cards are shown yet.
  await card('Pay yourself first').waitFor();
  await article.waitFor({ state: 'detached' });
  assert.deepEqual(await lastEvents(3), ['viewed', 'rated', 'completed']);
});

test('a learning video pauses while its transcript is open, and can then be played to the end', async () => {
  await followLink(page, '/link/learning');
  await page.getByLabel(/^View all: Readers/).click();
  await page.getByText('Learning Library').waitFor();
  await card('Pay yourself first').click();
  // Any time from 0:01 to 0:09 shows that the video is running.
  await page.getByText(/^0:0[1-9]$/).waitFor();

  await button(page, 'Video Settings').click();
  await page.getByText('View Transcript').click();
  await page.getByText(/^So turn the order around/).waitFor();
  await button(page, 'Close Modal').click();
  // The button is called Play while the video is paused. It must still be so after the transcript
  // has closed.
  await button(page, 'Play').waitFor();

  const bar = page.getByRole('slider', { name: 'Position' });
  const { width } = (await bar.boundingBox())!;
  // Jumps close to the end so that little is left to play. For a video of 35 seconds, 0.93 × 35 =
  // 32.55, hence 0:32 or, rounded up, 0:33.
  await bar.click({ position: { x: width * 0.93, y: 24 } });
  await page.getByText(/^0:3[23]$/).waitFor();
  await button(page, 'Play').click();
  await page.getByText('Thanks for watching!').waitFor();
  await button(page, 'Close Video').click();
  await card('Budget basics').waitFor();
  assert.deepEqual(await lastEvents(2), ['viewed', 'completed']);
});

/**
 * Needs a screen that shows the cards of all the given items. The fields of the content decide
 * what to do: a transcript marks a video, which is skipped because it has its own test, a body
 * marks an article, and slides are gone through one by one.
 */
async function walk(items: readonly Item[]) {
  for (const { title, content } of items) {
    if ('transcript' in content) continue;
    await card(title).click();
    if ('body' in content) await page.getByText('Was this article helpful?').waitFor();
    for (const slide of 'slides' in content ? content.slides : []) {
      // Waits for the picture of this very slide, so that the next click can't hit the slide
      // before it.
      await page.getByRole('img', { name: slide.image.description, exact: true }).last().waitFor();
      // A quiz takes its first choice, right or wrong. A slide with an action is only looked at,
      // not left, so it has to be the last of its item. A slide without a description starts with
      // "Let's go!".
      if ('choices' in slide) {
        await page.getByText((slide.choices as string[])[0]!, { exact: true }).click();
        await button(page, 'Submit Answer').click();
      } else if (slide.action) await button(page, slide.action.label).waitFor();
      else await button(page, slide.description ? 'Move Forward' : "Let's go!").click();
    }
    await button(page, /^Close (Article|Slideshow)$/).click();
  }
  // The list is never emptied, so this also covers everything loaded by the tests before.
  assert.deepEqual(failures, []);
}

test('users can go through every learning article, slideshow and quiz', () => walk(ITEMS));

test('users can go through a learning article, slideshow and quiz in dark mode', async () => {
  await followLink(page, '/test/set-theme/dark');
  // Until the theme is stored, the expression is undefined or false and the wait goes on.
  await page.waitForFunction(() => localStorage.getItem('velmor-money/theme')?.includes('dark'));
  const kinds = ITEMS.map(({ contentType }) => contentType);
  // Keeps the first item of each type. With the types a, b, a, the third has `indexOf` 0, not 2,
  // and is dropped.
  await walk(ITEMS.filter((_, index) => kinds.indexOf(kinds[index]!) === index));
});

test('a button in an article opens another screen and closes the article', async () => {
  await card('Plan for the bills that aren’t monthly').click();
  await button(page, 'See your recurring payments').click();
  await page.getByRole('tab', { name: 'Recurring', selected: true }).waitFor();
  await button(page, 'Close Article').waitFor({ state: 'detached' });
});
