/*
 * Checks the cancellation script and the sample site without a browser. visit runs SCRIPT on a
 * fake page and records its clicks, navigations and reported statuses in order, which two of the
 * tests compare with what they expect. Another test follows the site's own handlers from the login
 * to the account page, which shows that the ids the script looks for do appear there. The last one
 * compares the app's stored copy with SCRIPT.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { test } from 'node:test';
import { runInNewContext } from 'node:vm';
import type { RestRequest } from '../../service.ts';
import routes from './routes.ts';
import { SCRIPT, SERVICE_SLUG } from './script.ts';

interface Message {
  type: string;
  status?: string;
}

/**
 * Pending promise callbacks run before setImmediate's, so one call lets the script's chain of
 * awaits finish, as long as it waits for nothing but promises and the fake timer.
 */
const settle = () => new Promise((resolve) => setImmediate(resolve));

/**
 * Runs the cancellation script on a fake page that contains only the elements in `selectors`. The
 * script's delays end at once.
 */
async function visit(path: string, selectors: string[] = []) {
  // Clicks, navigations and statuses share one list, so their order is tested too.
  const happened: string[] = [];
  class Element {
    selector: string;
    constructor(selector: string) {
      this.selector = selector;
    }
    click() {
      happened.push(`click ${this.selector}`);
    }
  }
  function postMessage(text: string) {
    const { type, status } = JSON.parse(text) as Message;
    // Log messages are left out, so that rewording them breaks no test. A message with a status is
    // recorded by that status, others by their type.
    if (!type.startsWith('log')) happened.push(status ?? type);
  }
  // Kept outside the sandbox, so that a test can call the functions that the script puts on its
  // window, such as ccs.
  const window: Record<string, () => void> = {};
  // The script sees only these globals and JavaScript's built-ins. If it starts to use another
  // browser API, that must be added here.
  runInNewContext(SCRIPT, {
    Element,
    window: Object.assign(window, { ReactNativeWebView: { postMessage } }),
    document: {
      querySelector: (one: string) => (selectors.includes(one) ? new Element(one) : null),
    },
    location: {
      pathname: `/www/stream/${path}`,
      search: '',
      hash: '',
      assign: (url: string) => happened.push(`go to ${url}`),
    },
    // Ignores the 25-second time-out, because a real browser would have opened the next page by
    // then.
    setTimeout: (go: () => void, ms: number) => ms < 25_000 && go(),
  });
  await settle();
  // The list is live: what the script does after this return is still added to it, which the test
  // of the app's answers needs.
  return { happened, window };
}

test('the cancellation script reports success only on the website’s confirmation page', async () => {
  // Each row holds a path, the elements on the page and the expected events. The two “canceled”
  // rows differ only in #confirmation, so the address alone must not count as success.
  for (const [path, selectors, expected] of [
    ['start', [], []],
    ['sign-in', [], []],
    ['sign-in', ['#sign-in-error'], ['failure']],
    ['partner', [], ['redirected']],
    ['reset-sent', [], ['resetPassword']],
    ['account', ['#cancel-plan'], ['click #cancel-plan']],
    ['account', ['#plan-ended'], ['alreadyCancelled']],
    ['account', ['#plan-free'], ['freeAccount']],
    ['account', ['#plan-store'], ['thirdPartyBilling']],
    ['account', [], ['failure']],
    ['confirm', ['#confirm-cancel'], ['click #confirm-cancel']],
    ['canceled', [], ['failure']],
    ['canceled', ['#confirmation'], ['success']],
  ] as const) {
    assert.deepEqual((await visit(path, [...selectors])).happened, expected, path);
  }
});

test('on the sample website for cancellations, the username decides which account appears', async () => {
  // Resolves addresses against the site's folder as a browser would, so redirects and relative
  // links can be passed in unchanged.
  const open = async (method: string, url: string, fields = {}) => {
    const { pathname, searchParams: query } = new URL(url, 'http://site/www/stream/');
    const route = routes.find((one) => one.method === method && one.path === pathname)!;
    return route.handler({ query, fields } as unknown as RestRequest);
  };
  for (const [login, password, id] of [
    [' Canceled@mail.example ', 'right', 'plan-ended'],
    ['free', 'right', 'plan-free'],
    ['store', 'right', 'plan-store'],
    ['sam', 'right', 'cancel-plan'],
    ['free', 'wrong', 'sign-in-error'],
    ['free', '', 'sign-in-error'],
  ]) {
    const { headers } = await open('POST', 'sign-in', { login, password });
    const first = await open('GET', String(headers?.['location']));
    // A refused login leads to a page without an account link, so that page itself is checked. For
    // “free”, the link is account?account=free and the page must contain plan-free.
    const [, link = ''] = /href="(account[^"]*)"/.exec(String(first.body)) ?? [];
    const { body } = link ? await open('GET', link) : first;
    assert.match(String(body), new RegExp(`id="${id}"`), `${login} ${password}`);
  }
});

test('after the login, the cancellation script continues only if the app allows it', async () => {
  // Without an answer the script stays where it is. Once ccf has been called, a later ccs must no
  // longer open the account page.
  for (const [answers, expected] of [
    [[], ['success']],
    [['ccs'], ['success', 'go to account']],
    [['ccf', 'ccs'], ['success']],
  ] as const) {
    const { happened, window } = await visit('watch');
    for (const answer of answers) window[answer]!();
    await settle();
    assert.deepEqual(happened, expected);
  }
});

test('the app contains the latest version of the cancellation script', () => {
  const path = '../../../app/screens/cancellation/device/builtInScripts.json';
  const copies = JSON.parse(readFileSync(new URL(path, import.meta.url), 'utf8'));
  assert.equal(copies[SERVICE_SLUG], SCRIPT, 'Run writeBuiltInScript.ts');
});
