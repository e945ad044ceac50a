/*
 * Renders an empty screen only to get a test service, calls the counting function directly, and
 * checks both the number it returns and the variables it sends.
 */
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { getNumMatchingTransactions } from './getNumMatchingTransactions';

test('counting the transactions of a rule takes all its conditions into account', async () => {
  const { service } = await renderScreen(() => null, {
    route: Route.Home_Spending,
    api: {
      NumMatchingTransactions: { viewer: { ruleTransactions: { numMatchingTransactions: 7 } } },
    },
  });
  const conditions = {
    transactionNameIs: 'Gym One',
    transactionNameContains: 'Gym',
    amountIs: 1,
    amountIsLess: 2,
    amountIsGreater: 3,
    amountBetween: { min: 4, max: 5 },
    accountIdIsIn: ['a1'],
  };
  // The service object must not reach the request: only its id does, as serviceIdIs, while the
  // other seven conditions arrive unchanged.
  const matchRules = { ...conditions, service: { id: 'service', name: 'Gym One' } };
  expect(await getNumMatchingTransactions({ matchRules: matchRules as never })).toBe(7);
  expect(service.requests[0]?.variables['matchRules']).toEqual({
    v1: { ...conditions, serviceIdIs: 'service' },
  });
});
