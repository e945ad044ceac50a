/*
 * Checks which users count as quality users, and the exact trigger text that is sent for them. The
 * GraphQL query and trackEvent are mocked, so each case only feeds in an answer and compares the
 * recorded calls.
 */
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { trackEvent } from './trackEvent';
import { trackQualityUserEvent } from './trackQualityUserEvent';

jest.mock('~/graphql/executeGraphQLQuery');
jest.mock('./trackEvent');

const answer = (isCarOwner: boolean | null, cancellable: number, savingsPlans: number) =>
  jest.mocked(executeGraphQLQuery).mockResolvedValue({
    data: {
      viewer: {
        getAttributes: { isCarOwner },
        subscriptionGroupCounts: { cancellable },
        accounts: { edges: Array.from({ length: savingsPlans }, () => ({ node: { id: '1' } })) },
      },
    },
  } as never);

beforeEach(() => jest.mocked(trackEvent).mockClear());

// Exactly 5 subscriptions are too few, and null as the car owner does not count as true. A trigger
// of null means that no event may be sent.
it.each([
  [true, 0, 0, 'car_owner '],
  [null, 6, 0, 'cancellable_subscriptions '],
  [true, 6, 1, 'car_owner cancellable_subscriptions savings_plan'],
  [false, 5, 0, null],
])(
  'the event "Quality User Detected" needs a car, over 5 subscriptions or a savings plan (%s, %i, %i)',
  async (car, subscriptions, plans, trigger) => {
    answer(car, subscriptions, plans);
    await trackQualityUserEvent();
    expect(jest.mocked(trackEvent).mock.calls).toEqual(
      trigger === null ? [] : [['Quality User Detected', { trigger }]],
    );
  },
);
