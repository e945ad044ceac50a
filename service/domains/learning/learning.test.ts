/*
 * Tests the learning content through the API, and checks the texts of the articles directly. All
 * tests share one household and one user, so events that one test records stay visible to the
 * next. The test of the dashboard depends on its own order: it compares later results with the
 * first list, and it clears the events and the override again before the last comparison.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';
import { forgetViews, overrideContentSet } from './contentSet.ts';
import { ITEMS } from './items.ts';

/**
 * The fixed date makes March 31 today, so that views on March 28 to 30 count as earlier days.
 */
const { addUser, contextOf } = openTestHousehold('2027-03-31');
const ada = addUser('ada');
const EVENT = `mutation ($contentId: ID!, $eventType: String!, $data: JSON) {
  createFinancialEducationCenterEvent(input: { contentId: $contentId, eventType: $eventType, data: $data }) { clientMutationId } }`;

test('learning content can be filtered by category, type, editors’ picks and number of items', async () => {
  // Each key is pasted into the query as arguments. Two results need some arithmetic: four quizzes
  // and the video make 5, and budgeting has 6 items with the video, which `numItems` cuts to 5.
  const counts = {
    'numItems: 99': 21,
    'heroContent: true': 5,
    'editorsPicks: true': 7,
    'category: ["debt"], type: ["article"]': 3,
    'type: ["quiz", "video"]': 5,
    'category: ["budgeting"], numItems: 5': 5,
    'category: ["debt"], type: ["video"]': 0,
  };
  for (const [filter, count] of Object.entries(counts)) {
    const { viewer } = await ada.ask(
      `{ viewer { center: financialEducationCenter { items: filteredFinEdContent(${filter}) { id } } } }`,
    );
    assert.equal(viewer.center.items.length, count, filter);
  }
});

test('articles have 200 to 400 words, and only Markdown that the app can display', () => {
  for (const { content, title } of ITEMS) {
    // Only articles have a body; slideshows, quizzes and the video are skipped.
    if (!('body' in content)) continue;
    // Leaves out pieces without a letter or digit, such as `##` or `-`, so this count can be lower
    // than the one behind an article's duration.
    const words = content.body.split(/\s+/).filter((word) => /\w/.test(word)).length;
    assert.ok(words >= 200 && words <= 400, `${title}: ${words}`);
    // Rules out backticks, links, headings of level six, indented code, strikethrough and tables.
    assert.doesNotMatch(content.body, /`|\]\(|^#{6}|^ {4}|~~|\|/m, title);
  }
});

test('the dashboard leaves out learning content that the user has finished or disliked', async () => {
  const shown = async (views: string): Promise<string[]> => {
    const { viewer } = await ada.ask(
      'query ($views: String) { viewer { center: financialEducationCenter(finEdViewportEvents: $views) { items: financialEducationContent { id } } } }',
      { views },
    );
    return viewer.center.items.map(({ id }: { id: string }) => id);
  };
  // The text `{` isn't valid JSON, so it also shows that unreadable views count as no views
  // instead of causing an error.
  const first = await shown('{');
  // Names the six items by the part that they play below, in the order of the dashboard.
  const [finished, disliked, liked, stale, seenToday, abandoned] = first as [string, ...string[]];
  // Neither a number in place of a list nor a `null` inside a list counts as a day, so the order
  // stays the same.
  assert.deepEqual(await shown(`{"contentViews":{"${finished}":7,"${liked}":[null]}}`), first);

  await ada.ask(EVENT, { contentId: finished, eventType: 'completed' });
  await ada.ask(EVENT, { contentId: disliked, eventType: 'rated', data: { ratingAmount: -1 } });
  // A user who disliked an item by mistake can rate it again.
  for (const ratingAmount of [-1, 1])
    await ada.ask(EVENT, { contentId: liked, eventType: 'rated', data: { ratingAmount } });
  // An abandoned item isn't completed, so it has to stay on the dashboard.
  await ada.ask(EVENT, { contentId: abandoned, eventType: 'abandoned' });
  for (const contentId of [abandoned, finished])
    await ada.ask(EVENT, { contentId, eventType: 'viewed' });
  const { viewer } = await ada.ask(
    '{ viewer { it: financialEducationCenter { viewedContentIds } } }',
  );
  // The order follows the first event of any type. `finished` comes first because of its
  // completion, although its view was recorded after that of `abandoned`.
  assert.deepEqual(viewer.it.viewedContentIds, [finished, disliked, liked, abandoned]);
  const on = (...days: number[]) =>
    days.map((day) => ({ entryPoint: 'Dashboard', ts: `2027-03-${day}` }));
  // `stale` has three earlier days, and floor(3 / 3) = 1 moves it behind the others. `seenToday`
  // has two, since the repeated 30 counts once and 31 is today, and floor(2 / 3) = 0 keeps its
  // place.
  const views = JSON.stringify({
    contentViews: { [stale!]: on(28, 29, 30), [seenToday!]: on(29, 30, 30, 31) },
  });
  const next = await shown(views);
  assert.equal(next.length, 6);
  // Two of the first six are done and one is stale, so three remain in their old order and three
  // new items fill the gaps.
  assert.deepEqual(
    next.filter((id) => first.includes(id)),
    [liked, seenToday, abandoned],
  );

  // An item that was chosen in the debug menu disappears from the dashboard once it has been
  // opened, or shown on three days.
  overrideContentSet(contextOf('ada'), [finished, stale!, seenToday!]);
  // Of the three chosen items, `finished` already has events and `stale` was shown on three days,
  // which leaves one. A chosen list isn't filled up to six.
  assert.deepEqual(await shown(views), [seenToday]);
  // An empty choice ends the override, and removing the events then brings back the first list.
  overrideContentSet(contextOf('ada'), []);
  forgetViews(contextOf('ada'));
  assert.deepEqual(await shown('{'), first);

  // An unknown item, an unknown type of event, and a rating without an amount.
  for (const event of [
    { contentId: 'finEd_none', eventType: 'viewed' },
    { contentId: liked, eventType: 'shared' },
    { contentId: liked, eventType: 'rated' },
  ]) {
    assert.equal(await ada.refusal(EVENT, event), 'VALIDATION_FAILED');
  }
});
