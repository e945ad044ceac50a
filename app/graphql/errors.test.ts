/*
 * Checks how a failed request is reduced to a code and message, whether it requires signing in,
 * and which alert the user sees. The tables of cases share `make`, which builds an error as if the
 * service had answered, and `networkError`, which has no response. The alert is mocked, so the
 * last test reads the title and message from the mock.
 */
import { CombinedError } from '@urql/core';
import { showAlert } from '~/navigation/helpers/showAlert';
import { handleMutationError } from './handleMutationError';
import { isUnauthenticatedError } from './isUnauthenticatedError';
import { parseGraphQLError } from './parseGraphQLError';

jest.mock('~/navigation/helpers/showAlert', () => ({ showAlert: jest.fn() }));

/**
 * Adds a second error, `Later`, to each result, so that a case fails if the code under test picks
 * any error but the first.
 */
const make = (code: unknown, message = 'In words', more: object = {}, status = 200) =>
  new CombinedError({
    graphQLErrors: [{ message, extensions: { code, ...more } }, { message: 'Later' }],
    response: new Response(null, { status }),
  });
const networkError = new CombinedError({ networkError: new Error('offline') });
const fieldValidationErrors = { name: 'is empty', date: 'is past' };

test.each([
  ['uses the first error', make('A'), { code: 'A', message: 'In words' }],
  [
    'prefers the response’s status to the code in its body',
    make('A', 'In words', {}, 401),
    { code: 'GRAPHQL_REQUIRES_AUTHENTICATION', message: 'unauthorized' },
  ],
  [
    'returns the messages about invalid fields',
    make('VALIDATION_FAILED', 'No', { fieldValidationErrors }),
    { code: 'VALIDATION_FAILED', message: 'No', fieldErrors: fieldValidationErrors },
  ],
  ['returns null for an error without a code', make(undefined), null],
  ['returns null for a network error', networkError, null],
])('parseGraphQLError %s', (_case, error, expected) => {
  // `toEqual` ignores undefined properties, so a result with `fieldErrors: undefined` still
  // matches a case that doesn't list that key.
  expect(parseGraphQLError(error)).toEqual(expected);
});

// Covers both a `CombinedError` and a plain object with `code` at its top level, the shape that
// `parseGraphQLError` returns.
test.each([
  [make('GRAPHQL_REQUIRES_CARVOLIN_ACCOUNT'), true],
  [{ code: 'GRAPHQL_REQUIRES_AUTHENTICATION' }, true],
  [make('A'), false],
  [{}, false],
])(
  'isUnauthenticatedError recognizes the errors that require signing in (case %#)',
  (error, expected) => {
    expect(isUnauthenticatedError(error)).toBe(expected);
  },
);

const own = { alertTitle: 'Not saved', alertMessage: 'Try later' };

// The message comes from the service if it has one, then from `alertMessage`, then from the
// general text. For example, `make('A', '')` has an empty message, so `Try later` is shown. In the
// last case the field's message equals the main one, so it appears only once and without the list
// of fields.
test.each([
  [make('EXTERNAL_SERVICE_ERROR'), own, 'An error occurred', 'In words'],
  [make('A'), own, 'Not saved', 'In words'],
  [make('A', ''), own, 'Not saved', 'Try later'],
  [make('A', 'Not found'), own, 'Not saved', expect.stringContaining('deleted on another device')],
  [networkError, own, 'Not saved', 'Try later'],
  [networkError, { alertTitle: 'Not saved' }, 'Not saved', 'Something went wrong'],
  [new Error('a fault'), undefined, 'Error', 'Something went wrong'],
  [
    make('VALIDATION_FAILED', 'No', { fieldValidationErrors }),
    undefined,
    'Error',
    'No\n\nPlease check the following fields: \n  - name: is empty\n  - date: is past',
  ],
  [
    make('VALIDATION_FAILED', 'This account is being closed', {
      fieldValidationErrors: { savingsPlanNodeId: 'This account is being closed' },
    }),
    undefined,
    'Error',
    'This account is being closed',
  ],
])(
  'handleMutationError shows the service’s message, or the caller’s if there is none (case %#)',
  (error, options, title, message) => {
    handleMutationError(error, options);
    // Compares only the latest call, so alerts from earlier cases don't affect the result.
    expect(showAlert).toHaveBeenLastCalledWith({ title, message });
  },
);
