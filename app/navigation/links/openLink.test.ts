/*
 * Tests how a link is matched to a template, given a type and followed by `openLink`. The route
 * table is replaced by a small one in which the templates share one mock action, while the
 * screens, the browser, the file import and the report to the service are mocked too. The tests
 * therefore read results from the recorded calls, from the tracked events, or from a log sink that
 * is attached only around the links under test. Timers are fake, so delayed reports and rejected
 * actions need the clock to be advanced before they show.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { followDeepLink } from '~/mutations/links/followDeepLink';
import { importAppleCardCsvFile } from '~/navigation/helpers/accounts/importAppleCardCsvFile';
import { navigationRefs, type AppNavigation } from '~/navigation/helpers/navigationRefs';
import { openModal } from '~/navigation/helpers/openModal';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { addLogSink } from '~/utilities/logger/logger';
import { getDeepLinkRouteFromUrl } from './getDeepLinkRouteFromUrl';
import { openLink } from './openLink';

const mockAction = jest.fn();
// Jest moves this call above the imports, and its factory may only use outside variables whose
// names start with `mock`. The templates include pairs that differ only in their query, so that
// the tests can show which one wins.
jest.mock('./deepLinkActions', () => {
  const templates = [
    '/dashboard',
    '/dashboard/goals/:goal',
    '/dashboard/recurring',
    '/dashboard/recurring/calendar',
    '/dashboard/recurring?tab=list',
    '/dashboard/spending?period=lastMonth',
    '/dashboard/billnegotiation/:id/needMoreInfo',
    '/link/fendwell',
    '/link/fendwell?history=t',
    '/link/haggleray?subscription_id=:subscriptionId',
    '/auth-callback',
    '/inert',
  ];
  // Reads `mockAction` only when a link is followed. Passing `mockAction` itself would read the
  // constant while the imports load, before it has a value.
  const act = (link: object) => mockAction(link);
  return { deepLinkActions: Object.fromEntries(templates.map((name) => [name, act])) };
});
jest.mock('~/analytics/trackEvent');
// Rejects on purpose, so the tests of delayed reports also cover a failed request, which
// `openLink` must swallow.
jest.mock('~/mutations/links/followDeepLink', () => ({
  followDeepLink: jest.fn().mockRejectedValue(new Error('offline')),
}));
jest.mock('~/navigation/helpers/accounts/importAppleCardCsvFile');
jest.mock('~/navigation/helpers/openModal');
jest.mock('~/navigation/helpers/openExternalLink');

const tracked = () => jest.mocked(trackEvent).mock.calls;
/**
 * Reads the type from the "Link Opened" event, which `openLink` sends before it hands the link to
 * an opener. The first such event is taken, so call this once per test.
 */
const typeOf = (url: string) => {
  openLink(url);
  const [, properties] = tracked().find(([name]) => name === 'Link Opened')!;
  return properties!['linkType'];
};

// Clears the recorded calls but keeps the mock implementations, so `followDeepLink` still rejects
// in later tests.
beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});

test.each([
  [
    '/dashboard/recurring?tab=list&sort=amount',
    '/dashboard/recurring?tab=list',
    { tab: 'list', sort: 'amount' },
  ],
  ['/dashboard/recurring?tab=list&tab=all', '/dashboard/recurring', { tab: ['list', 'all'] }],
  ['/dashboard/recurring/calendar', '/dashboard/recurring/calendar', {}],
  ['velmormoney://dashboard/recurring?tab=', '/dashboard/recurring', { tab: '' }],
  ['velmormoney:///dashboard', '/dashboard', {}],
  ['velmormoney://dashboard', undefined, undefined],
  ['https://app.velmormoney.com/dashboard/?a&b=%26', '/dashboard', { b: '&' }],
  [
    '/link/haggleray?subscription_id=12',
    '/link/haggleray?subscription_id=:subscriptionId',
    { subscription_id: '12' },
  ],
  ['/link/haggleray?subscription_id=', undefined, undefined],
  ['/link/haggleray', undefined, undefined],
  ['/dashboard/goals', undefined, undefined],
  ['/dashboard/goals/a/b', undefined, undefined],
  ['/constructor', undefined, undefined],
])('the link %s matches this template, if any: %s', (url, route, query) => {
  const match = getDeepLinkRouteFromUrl(url);
  expect(match?.route).toBe(route);
  expect(match?.query).toEqual(query);
});

test('the parameters of a link come from the placeholders in its template', () => {
  expect(getDeepLinkRouteFromUrl('/dashboard/goals/a%2Fb%25')?.params).toEqual({ goal: 'a/b%' });
  // A lone `%` is not a valid escape sequence, so the parameter must keep its raw text instead of
  // making the lookup throw.
  expect(getDeepLinkRouteFromUrl('/dashboard/goals/100%')?.params).toEqual({ goal: '100%' });
  expect(getDeepLinkRouteFromUrl('/link/haggleray?subscription_id=12')?.params).toEqual({
    subscriptionId: '12',
  });
});

// Several rows depend on the order of checks in `getLinkType`. With `filename=report.csv`, a link
// of the app's own scheme stays a deep link, because the scheme is checked before the file name,
// but a web app link becomes external, because its host is checked after it. The `.csv` ending is
// case-sensitive, so `statement.CSV` falls through to the rule for links without a host.
test.each([
  ['file:///statement.csv', 'CSVFILE'],
  ['file:///statement.CSV', 'DEEPLINK'],
  ['content://com.android.providers.downloads.documents/document/12', 'CSVFILE'],
  ['/dashboard', 'DEEPLINK'],
  ['carvolin://dashboard/recurring', 'DEEPLINK'],
  ['velmormoney://dashboard/recurring?filename=report.csv', 'DEEPLINK'],
  ['https://app.velmormoney.com/dashboard?filename=report.csv', 'EXTERNAL'],
  ['https://app.velmormoney.com/dashboard', 'DEEPLINK'],
  ['https://www.velmormoney.com/activate', 'DEEPLINK'],
  ['https://www.velmormoney.com/activate/now', 'EXTERNAL'],
  ['https://join.arbor.com/?affiliate=a', 'ARBOR_LINK'],
  ['https://app.velmormoney.com.example.org/dashboard', 'EXTERNAL'],
  ['tel:+15550100', 'EXTERNAL'],
  ['mailto:help@example.org', 'EXTERNAL'],
])('the link %s has the type %s', (url, type) => {
  expect(typeOf(url)).toBe(type);
});

test('openLink imports CSV files, opens other sites in the browser, and shows a partner’s page in a modal', () => {
  openLink('file:///statement.csv');
  expect(importAppleCardCsvFile).toHaveBeenCalledWith('file:///statement.csv', 'appleCard');

  openLink('https://example.org/a?b=c');
  expect(openExternalLink).toHaveBeenCalledWith('https://example.org/a?b=c');

  // The repeated `affiliate` keeps its first value, and `other` is dropped because it is not a
  // parameter that is passed on.
  openLink('https://join.arbor.com/?affiliate=a&affiliate=b&utm_source=s&other=o');
  const queryParams = { affiliate: 'a', utm_source: 's' };
  expect(openModal).toHaveBeenCalledWith('AppModal_Arbor', { queryParams });
  expect(mockAction).not.toHaveBeenCalled();
});

test('a CSV file that arrives during the import of savings statements is read as a savings statement', () => {
  const routes = [{ name: 'AppModal_AppleCard', params: { product: 'appleSavings' } }];
  navigationRefs.appModal.current = { getState: () => ({ routes }) } as unknown as AppNavigation;
  openLink('file:///statement.csv');
  // Reset before the assertion, so that a failed expectation does not leave the open modal behind
  // for later tests.
  navigationRefs.appModal.current = null;
  expect(importAppleCardCsvFile).toHaveBeenCalledWith('file:///statement.csv', 'appleSavings');
});

test('an app link that matches no template is logged as an error and opens nothing', () => {
  const errors: unknown[] = [];
  // The sink keeps errors only, because `openLink` also logs an info message for the link.
  const stop = addLogSink(({ level, message }) => level === 'error' && errors.push(message));
  openLink('velmormoney://dashboard');
  stop();
  expect(errors).toEqual(['Unhandled deeplink']);
  // The event also carries `route: undefined`, which this kind of comparison ignores.
  expect(tracked()).toContainEqual(['URL Not Handled', { url: 'velmormoney://dashboard' }]);
  expect(mockAction).not.toHaveBeenCalled();
});

test('a page of the web app that does not exist in this app opens in a browser', () => {
  const page = 'https://app.velmormoney.com/sso/reset-password?token=1';
  openLink(page);
  // This page has a template, so it runs its action and must not add a second call to the browser.
  openLink('https://app.velmormoney.com/dashboard');
  expect(jest.mocked(openExternalLink).mock.calls).toEqual([[page]]);
});

test('an error in the action of a link is logged, and the next link still opens', async () => {
  const logged: unknown[] = [];
  const stop = addLogSink(({ level, message }) => level === 'error' && logged.push(message));
  mockAction.mockRejectedValueOnce(new Error('no such screen'));
  openLink('/dashboard');
  // The action is awaited inside an async function, so its rejection is logged in a later
  // microtask. The sink must stay attached until then.
  await jest.advanceTimersByTimeAsync(0);
  stop();
  openLink('/inert');
  expect(logged).toEqual(['A deep link could not be followed']);
  expect(mockAction).toHaveBeenCalledTimes(2);
});

test.each([
  ['/link/fendwell?history=t', 1],
  ['velmormoney://dashboard/spending?period=lastMonth', 1],
  ['/link/fendwell', 0],
  ['/auth-callback?next=/link/fendwell?history=t', 0],
])(
  'after two seconds, the link %s has been reported to the service %i times',
  async (url, times) => {
    openLink(url);
    // Stops one millisecond short of the delay, then crosses it, which pins the delay to exactly
    // 2000 ms.
    await jest.advanceTimersByTimeAsync(1999);
    expect(followDeepLink).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(jest.mocked(followDeepLink).mock.calls).toEqual(Array(times).fill([{ url }]));
  },
);

test('secrets in a link reach its action, but neither the log nor analytics', () => {
  const logged: unknown[] = [];
  const stop = addLogSink((entry) => logged.push(entry));
  const link = '/dashboard/billnegotiation/12/needMoreInfo?authToken=s3cret&eventName=Opened';
  openLink(link);
  openLink('/auth-callback?code=s3cret');
  // Here the secret sits in an encoded link inside the query, where `%3D` stands for `=`.
  openLink('https://example.org/?to=https%3A%2F%2Fa.example%2F%3FauthToken%3Ds3cret%26b%3Dc');
  stop();
  expect(mockAction).toHaveBeenCalledWith(
    expect.objectContaining({ fullUrl: link, query: { authToken: 's3cret', eventName: 'Opened' } }),
  );
  expect(tracked()).toContainEqual(['Deeplink Event Triggered', { eventName: 'Opened' }]);
  expect(JSON.stringify([logged, tracked()])).not.toContain('s3cret');
  // Masking must stop at the encoded `&`, so the parameter after the secret survives.
  expect(JSON.stringify(tracked())).toContain('%26b%3Dc');
});

test.each([
  ['mailto:ada@example.com?subject=Hello', /ada/],
  ['mailto:ada%40example.com', /ada/],
  ['tel:+15555550123', /555/],
  ['TEL://5555550123', /555/],
  ['https://example.org/people/ada@example.com', /ada/],
])('personal data in the link %s reaches neither the log nor analytics', (link, personal) => {
  const logged: unknown[] = [];
  // Drops the timestamp, whose digits could contain `555` by chance and fail the test.
  const stop = addLogSink((entry) => logged.push({ ...entry, timestamp: undefined }));
  openLink(link);
  stop();
  // Proves that the link was tracked at all. Otherwise the next check would also pass with no
  // events.
  expect(tracked().map(([name]) => name)).toContain('Link Opened');
  expect(JSON.stringify([logged, tracked()])).not.toMatch(personal);
});
