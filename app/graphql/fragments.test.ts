import { gql } from '@urql/core';
import { isFragmentReady } from './isFragmentReady';

const fragment = gql`
  fragment Row_account on Account {
    id
  }
`;
const deferring = (deferredFields: Record<string, string[]>) => ({ __meta__: { deferredFields } });

test.each([
  ['true if nothing is deferred', gql('{ a }'), {}, true],
  ['false if only another fragment is deferred', deferring({ Other: ['a'] }), { a: 1 }, false],
  ['false if a deferred field is missing', deferring({ Row_account: ['a', 'b'] }), { a: 1 }, false],
  [
    'true if all deferred fields have arrived',
    deferring({ Row_account: ['a', 'b'] }),
    { a: 1, b: null },
    true,
  ],
  ['false if there is no data', deferring({ Row_account: ['a'] }), null, false],
])('isFragmentReady returns %s', (_case, query, data, expected) => {
  expect(isFragmentReady(query, fragment, data)).toBe(expected);
});
