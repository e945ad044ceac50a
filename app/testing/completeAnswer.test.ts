/*
 * Checks both sides of `completeAnswer`: the values it adds to a partial response, and the
 * responses it refuses. The cases share one query, whose two fragments overlap on `accounts` and
 * whose `email` depends on `$isLong`, so the merging of fragments and the conditions are tested
 * together with the defaults.
 */
import { completeAnswer } from './completeAnswer';

const QUERY = `
  query Page($isLong: Boolean!) {
    viewer { id ...Part ...Part2 }
    node(id: "a") {
      id
      ... on Account { id digits: number category closed masterAccount { id last_fetch status } }
      ... on Transaction { date }
    }
  }
  fragment Part on User { accounts { edges { node { name } } } }
  fragment Part2 on User {
    accounts { edges { node { displayedBalance } } pageInfo { hasNextPage } }
    email @include(if: $isLong)
  }
`;

test('completeAnswer fills in missing fields with null, empty lists or artificial values', () => {
  const account = { __typename: 'Account', digits: '4821' };
  const answer = completeAnswer(QUERY, { isLong: false }, { viewer: {}, node: account });
  expect(answer).toMatchInlineSnapshot(`
   {
     "__typename": "RootQueryType",
     "node": {
       "__typename": "Account",
       "category": "cash",
       "closed": false,
       "digits": "4821",
       "id": "Page.node.id",
       "masterAccount": {
         "__typename": "MasterAccount",
         "id": "Page.node.masterAccount.id",
         "last_fetch": null,
         "status": "MasterAccount.status",
       },
     },
     "viewer": {
       "__typename": "User",
       "accounts": {
         "__typename": "AccountConnection",
         "edges": [],
         "pageInfo": {
           "__typename": "PageInfo",
           "hasNextPage": false,
         },
       },
       "id": "viewer.id",
     },
   }
  `);
  const accounts = { edges: [{ node: { displayedBalance: 5 } }] };
  // With an edge in the list, its node is completed too: `name` comes from `Part` and
  // `displayedBalance` from `Part2`, although each fragment requests `accounts` on its own. `node`
  // is nullable and not given, hence null.
  expect(completeAnswer(QUERY, { isLong: true }, { viewer: { accounts } })).toMatchObject({
    viewer: { email: 'User.email', accounts: { edges: [{ node: { name: 'Account.name' } }] } },
    node: null,
  });
});

test.each([
  ['Page.node.balance is not a field of Account', { node: { __typename: 'Account', balance: 5 } }],
  ['Page.node.closed can’t be null', { node: { __typename: 'Account', closed: null } }],
  ['Page.node needs its __typename', { node: { closed: true } }],
])('a fake response that does not match the schema fails the test: %s', (fault, answer) => {
  // `toThrow` looks for the text anywhere in the message. The paths start with `Page`, the name of
  // the operation.
  expect(() => completeAnswer(QUERY, {}, answer)).toThrow(fault);
});
