/*
 * Tests the path from a log entry or a visited screen to the calls that the fake crash report
 * service records. The sink is connected once for all tests, and the recorded calls are cleared
 * before each one, so a test sees only its own calls. `captured` reads the reports that were sent,
 * and `breadcrumb` reads the history entry that a later report would contain.
 */
import { CombinedError } from '@urql/core';
import { GraphQLError } from 'graphql';
import { crashReports } from '~/platform/crashReports/crashReports.fake';
import { logger } from '~/utilities/logger/logger';
import { captureNavigationAnalytics } from './captureNavigationAnalytics';
import { initSentryLogger } from './initSentryLogger';

initSentryLogger();
beforeEach(() => crashReports.reset());

const captured = () =>
  crashReports.calls
    .filter(({ method }) => method === 'captureException')
    .map(({ args: [error] }) => error as Error);
/**
 * Returns the first breadcrumb of the test. If there is none, reading a field of the result fails
 * the test.
 */
const breadcrumb = () =>
  crashReports.calls.find(({ method }) => method === 'addBreadcrumb')?.args[0] as {
    message: string;
    category: string;
    data: Record<string, unknown>;
  };

const network = new TypeError('offline');
const graphQL = (code: string) => new GraphQLError('refused', { extensions: { code } });
/**
 * Neither of the two errors can stand for the whole response, so `unwrapErrorForSentry` returns
 * the `CombinedError` itself.
 */
const twoErrors = new CombinedError({ graphQLErrors: [graphQL('A'), graphQL('B')] });

// Each row holds a description, the log call and the messages of the reports expected from it. An
// empty list means that the entry only leaves a breadcrumb.
it.each<[string, () => void, string[]]>([
  ['a warning without an error object', () => logger.warn('odd'), []],
  ['an error message without an error object', () => logger.error('broken'), ['broken']],
  ['an error entry without any data', () => logger.error(''), ['No message provided']],
  ['an info with an error object', () => logger.info('odd', { error: network }), []],
  [
    'a wrapped network error',
    () => logger.warn('odd', { error: new CombinedError({ networkError: network }) }),
    ['offline'],
  ],
  [
    'a response with two errors',
    () => logger.warn('odd', { error: twoErrors }),
    [twoErrors.message],
  ],
])('after logging %s, the sent crash reports are %j', (_case, log, messages) => {
  log();
  expect(captured().map(({ message }) => message)).toEqual(messages);
  // Holds for every row, because the breadcrumb is added before the code decides whether to send a
  // report.
  expect(breadcrumb().category).toMatch(/^log:/);
});

// The first error matches by its code, which is found only after unwrapping. The second has no
// code and matches by the start of its message.
it.each([
  new CombinedError({ graphQLErrors: [graphQL('EXPERIAN_IDENTITY_TRY_AGAIN_ERROR')] }),
  new Error('BrazeKit.ContentCards.Error.disabled: by the service'),
])(
  'an expected error sends no crash report, but appears in the history of the next report (case %#)',
  (error) => {
    logger.error('failed', { error });
    expect(captured()).toEqual([]);
    expect(breadcrumb().data).toMatchObject({ suppressedError: true, filter: expect.any(String) });
  },
);

it('a crash report names the screen', () => {
  logger.error('failed', { route: 'Home', screenName: '', amount: 3 });
  // The report is the last call, because `sendToSentry` adds the breadcrumb before it.
  const [, details] = crashReports.calls.at(-1)!.args as [Error, { tags: object; extras: object }];
  expect(details.tags).toMatchObject({ source: 'logger', category: 'log:error', route: 'Home' });
  // Empty screen fields don't become tags.
  expect(details.tags).not.toHaveProperty('screenName');
  // `amount` doesn't name a screen, so it appears among the extras and not as a tag.
  expect(details.extras).toMatchObject({ amount: 3 });
});

it('the history of visited screens in crash reports contains no email addresses or tokens', () => {
  const params = { email: 'ada@velmor.test', authToken: 'abc', tab: 'list' };
  // The cast allows a state with only some of the fields that the navigation type requires.
  captureNavigationAnalytics({ index: 0, routes: [{ key: '1', name: 'Login', params }] } as never);
  expect(breadcrumb()).toMatchObject({ category: 'navigation', message: 'Login' });
  expect(breadcrumb().data).toEqual({ email: '(redacted)', authToken: '(redacted)', tab: 'list' });
  expect(crashReports.calls).toContainEqual({ method: 'setTag', args: ['screen', 'Login'] });
});
