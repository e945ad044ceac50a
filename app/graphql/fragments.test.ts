import { gql } from '@urql/core';
import { isFragmentReady } from './isFragmentReady';

const fragment = gql`
  fragment Row_account on Account {
    id
  }
`;
const deferring = (deferredFields: Record<string, string[]>) => ({ __meta__: { deferredFields } });

test.each([
  ['nothing is deferred', gql('{ a }'), {}, true],
  ['another fragment is', deferring({ Other: ['a'] }), { a: 1 }, false],
  ['a field is missing', deferring({ Row_account: ['a', 'b'] }), { a: 1 }, false],
  ['all has arrived', deferring({ Row_account: ['a', 'b'] }), { a: 1, b: null }, true],
  ['there is no data', deferring({ Row_account: ['a'] }), null, false],
])('isFragmentReady when %s', (_case, query, data, expected) => {
  expect(isFragmentReady(query, fragment, data)).toBe(expected);
});
