/*
 * Checks the help pages over HTTP against the app's own list of articles, in both directions: what
 * the app opens must exist, and the home page must list nothing more.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { test } from 'node:test';
import { startTestService } from '../../testing.ts';

const { call } = await startTestService();

const linksOf = (html: string) =>
  [...html.matchAll(/href="\/www\/help\/en\/articles\/([^"]+)"/g)].map(([, id]) => id);

test('the help center has exactly the articles and anchors that the app opens', async () => {
  const registry = readFileSync(
    new URL('../../../app/models/help/HELP_ARTICLES.ts', import.meta.url),
    'utf8',
  );
  // Reads ids from the source text, with an optional anchor after `#`.
  const opened = [...registry.matchAll(/:\s+'(\d{4}|[a-z]+(?:[-#][a-z]+)+)'/g)].map(
    ([, id]) => id!,
  );
  // These two are expected on the home page even if the app's list lacks them.
  const pages = new Set(['1030', '1031']);
  for (const [id = '', anchor] of opened.map((link) => link.split('#'))) {
    const { status, text } = await call(`/www/help/en/articles/${id}`);
    assert.equal(status, 200, id);
    assert.ok(!anchor || text.includes(`id="${anchor}"`), anchor);
    pages.add(id);
  }
  const home = (await call('/www/help')).text;
  assert.deepEqual(new Set(linksOf(home)), pages);
  assert.match(home, /data-theme="device"/);
});

test('the help search lists only articles with all search words, and never treats typed text as HTML', async () => {
  assert.deepEqual(linksOf((await call('/www/help?q=Gray+graph')).text), ['1014']);
  // `+` decodes to a space, so the search is empty and lists everything.
  assert.equal(
    linksOf((await call('/www/help?q=+')).text).length,
    linksOf((await call('/www/help')).text).length,
  );
  const { text } = await call('/www/help?q=%3Cscript%3Ex');
  assert.ok(text.includes('No article mentions') && !text.includes('<script>x'));
  // Objects inherit a property of this name, which must not pass for an article.
  assert.equal((await call('/www/help/en/articles/constructor')).status, 404);
});
