/*
 * Checks which step each tested move opens and whether it adds to the stack or replaces it, using
 * a fake `navigation` that only records calls.
 */
import { Route } from '~/navigation/helpers/Route';
import { getCancelNavigation } from './getCancelNavigation';

/**
 * Returns the `navigate` calls, then the `reset` calls, each as a list of argument lists. An empty
 * list in an expectation therefore shows that the other way was not taken.
 */
const follow = (lead: (go: ReturnType<typeof getCancelNavigation>) => void) => {
  const navigation = { navigate: jest.fn(), reset: jest.fn(), goBack: jest.fn() };
  lead(getCancelNavigation(navigation as never));
  return [navigation.navigate.mock.calls, navigation.reset.mock.calls];
};

const ids = { subscriptionId: 7 };
const noWayBack = { ...ids, enableBackNavigation: false };

test.each([
  ['Success', ids, true],
  ['AlreadyCancelled', { serviceAvailableUntil: '2027-03-01' }, true],
  ['NotCancellable', noWayBack, true],
  ['NotCancellable', ids, false],
  ['HandleMFA', ids, false],
] as const)(
  'the user can go back from a cancellation step, unless the step is final: %s with %j',
  (name, params, isEnd) => {
    const route = Route[`CancelSubscription_${name}`];
    const calls = follow((go) => go[`navigateToCancelSubscription${name}`](params as never));
    // A final step resets the stack to a single route, so nothing is left to go back to.
    // `NotCancellable` is final only with `enableBackNavigation: false`.
    expect(calls).toEqual(
      isEnd ? [[], [[{ routes: [{ name: route, params }] }]]] : [[[route, params]], []],
    );
  },
);

const sanitizedCohorts = { sanitizedDeviceAssistedCancellationsCohort: 'on' } as const;
const more = { sanitizedCohorts, conversionScreen: 'All' };

test.each([
  [{}, 'ServiceSearch', { subscription: { _id: 7, isCancellable: true }, sanitizedCohorts }],
  [{ cancellable: true }, 'Intro', { subscriptionId: 7, serviceId: 2, ...more }],
  [
    { cancellable: false },
    'NotCancellable',
    { subscriptionId: 7, serviceId: 2, type: 'unsupportedSubscriptionOrService' },
  ],
])(
  'if the provider’s data is %j, a cancellation starts with the step %s',
  (fields, name, params) => {
    const service = 'cancellable' in fields ? { _id: 2, slug: 'gym', ...fields } : null;
    // Without provider data, `service` is null and `??` gives true, so the service search opens;
    // `cancellable: false` stays false and leads to `NotCancellable`.
    const subscription = { _id: 7, isCancellable: service?.cancellable ?? true };
    expect(follow((go) => go.navigateToCancelIntro({ subscription, service, ...more }))).toEqual([
      [[`CancelSubscription_${name}`, params]],
      [],
    ]);
  },
);
