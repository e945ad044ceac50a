/*
 * Sends failed operations through `onCompletedExchange` and checks what follows: calls to the
 * session link, tracked events, log lines and the fields written to the error. `fail` runs one
 * operation whose answer is the given error, and returns that same object, because the exchange
 * changes it in place. Before each test, the recorded calls are cleared and a new sink starts to
 * fill an empty `log`.
 */
import { CombinedError } from '@urql/core';
import { throttledTrackEvent } from '~/analytics/throttledTrackEvent';
import { addLogSink, type LogEntry } from '~/utilities/logger/logger';
import { configureGraphQL } from '../configureGraphQL';
import { makeTestOperation, runExchange, settle } from '../tests/runExchange';
import { onCompletedExchange, type ClientError } from './onCompletedExchange';

jest.mock('~/analytics/throttledTrackEvent', () => ({ throttledTrackEvent: jest.fn() }));

/**
 * The last three methods are mocks, because the tests check how the exchange calls them.
 */
const link = {
  getAccessToken: async () => null,
  getUserId: () => null,
  renewAuthorization: async () => null,
  resetSession: jest.fn(),
  enterMaintenanceMode: jest.fn(),
  confirmLostChange: jest.fn(),
};

let log: LogEntry[];
let removeSink: () => void;

beforeEach(() => {
  jest.clearAllMocks();
  configureGraphQL(link);
  log = [];
  removeSink = addLogSink((entry) => log.push(entry));
});
// Without this, the sinks of earlier tests would stay registered.
afterEach(() => removeSink());

const respond = (status: number, headers: Record<string, string> = {}) =>
  new Response(null, { status, headers });

/**
 * The second error has no code. Tests that expect `In words` also show that its message is not the
 * one used.
 */
const coded = (code: string, message = 'In words', status = 200): CombinedError =>
  new CombinedError({
    graphQLErrors: [{ message, extensions: { code } }, { message: 'Later' }],
    response: respond(status),
  });

/**
 * `text` is the source of the operation, and all other options go to `makeTestOperation` as its
 * context. The narrow default type is why callers cast their options with `as never`.
 */
async function fail(
  error: CombinedError,
  { text = 'query Accounts { a }', ...context } = {} as Record<string, never>,
): Promise<ClientError> {
  const { next } = runExchange(onCompletedExchange, () => ({ error }));
  next(makeTestOperation(text, context));
  await settle();
  return error;
}

/**
 * The part after `Bearer ` has 5 characters, which is the `tLength` that the report must contain.
 */
const sentToken = { fetchOptions: { headers: { Authorization: 'Bearer 12345' } } };
/**
 * Contains no token, so without the comparison of session ids this request would reset the session
 * as `unauthenticated`.
 */
const sentBefore = { fetchOptions: { headers: { 'X-Carvolin-Session': 'earlier' } } };
const UNAUTHENTICATED = 'GRAPHQL_REQUIRES_AUTHENTICATION';

test.each([
  ['of a request with a token ends the session', sentToken, [['bad auth header']]],
  ['of a request without a token ends the session', {}, [['unauthenticated']]],
  ['of an offline request without a token does not end the session', { skipAuthOnError: true }, []],
  [
    'of the messaging token’s query does not end the session',
    { text: 'query BrazeToken { a }', ...sentToken },
    [],
  ],
  ['of a request from an earlier session does not end the current one', sentBefore, []],
])('an authentication error %s', async (_case, options, resets) => {
  const error = await fail(coded(UNAUTHENTICATED), options as never);
  // Compares the arguments of all calls, so an empty list means that the session was not reset.
  expect(link.resetSession.mock.calls).toEqual(resets);
  expect(error.message).toBe('In words');
});

test('the report about a refused token contains the token’s length, not the token', async () => {
  await fail(coded('OTHER', 'In words', 401), sentToken as never);
  expect(throttledTrackEvent).toHaveBeenCalledWith(
    'Authorization Unexpected unauthenticated error',
    { rawTimestamp: expect.any(String), kind: 'query', queryName: 'Accounts', tLength: 5 },
  );
});

test.each([
  ['INVALID_OTP', ['GraphQL Error [Accounts]: INVALID_OTP, In words']],
  ['APP_UPDATE_REQUIRED', []],
])('an error with the code %s writes these lines to the log: %j', async (code, lines) => {
  const error = await fail(coded(code));
  // A code without log lines still has its message copied to the error.
  expect(log.map(({ message }) => message)).toEqual(lines);
  expect(error.message).toBe('In words');
});

describe('maintenance mode', () => {
  const maintenance = respond(503, { 'x-carvolin-maintenance': 'on' });

  test('a failed response that announces maintenance starts maintenance mode', async () => {
    await fail(new CombinedError({ networkError: new Error('down'), response: maintenance }));
    expect(link.enterMaintenanceMode).toHaveBeenCalledTimes(1);
    // Maintenance is checked before the network error, so `Network error` is not logged although
    // the error has one.
    expect(log).toEqual([]);
  });

  test('an error code prevents maintenance mode, even if the response announces maintenance', async () => {
    // `handleError` looks for maintenance only if it could not parse a GraphQL error.
    const graphQLErrors = [{ message: 'No', extensions: { code: 'INVALID_OTP' } }];
    await fail(new CombinedError({ graphQLErrors, response: maintenance }));
    expect(link.enterMaintenanceMode).not.toHaveBeenCalled();
  });
});

test.each([
  ['mutation Save { a }', new CombinedError({ networkError: new Error('lost') }), 1],
  ['mutation Save { a }', coded('INTERNAL_SERVER_ERROR'), 1],
  ['mutation Save { a }', coded('VALIDATION_FAILED'), 0],
  ['mutation Report { createEventLog }', coded('INTERNAL_SERVER_ERROR'), 0],
  ['query Accounts { a }', coded('INTERNAL_SERVER_ERROR'), 0],
])(
  'the app checks whether a change was saved only if its outcome is unknown (case %#)',
  async (text, error, times) => {
    // A lost connection and `INTERNAL_SERVER_ERROR` leave the outcome open, while
    // `VALIDATION_FAILED` does not. The last two cases expect no check because `createEventLog` is
    // exempt and a query changes nothing.
    await fail(error, { text } as never);
    expect(link.confirmLostChange).toHaveBeenCalledTimes(times);
  },
);

test('a network error contains the interrupted query, but no personal data', async () => {
  // Only `experimentSlug` is on the list of reported variables, so `id` must be missing from
  // `queryVariables`.
  const variables = { id: 'secret', experimentSlug: 'new-home' };
  const networkError = new Error('connection lost');
  const error = await fail(new CombinedError({ networkError }), { variables } as never);
  expect(error).toMatchObject({
    message: 'connection lost',
    query: 'Accounts',
    queryVariables: 'experimentSlug:new-home',
  });
  expect(log.map(({ message }) => message)).toEqual(['Network error']);
});

test('several firewall blocks at once are logged once, with the blocked IP address', async () => {
  // The line break at the end of the answer must not appear in the logged address.
  const lookUp = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('192.0.2.1\n'));
  const blocked = () =>
    new CombinedError({ networkError: new Error('Forbidden'), response: respond(403) });
  // Both failures start before the address lookup has finished, so the second one must not start
  // another.
  await Promise.all([fail(blocked()), fail(blocked())]);
  await settle();
  expect(lookUp).toHaveBeenCalledTimes(1);
  expect(log.map(({ message, context }) => [message, context])).toEqual([
    ['Blocked by WAF', { publicIpAddress: '192.0.2.1' }],
  ]);
  lookUp.mockRestore();
});
