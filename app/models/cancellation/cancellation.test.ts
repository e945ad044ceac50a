/*
 * Runs the cancellation helpers against tables of inputs and expected results: the page on which
 * canceling starts, the savings texts, the contact link, the end date and the verdict on a bot's
 * run. In the tables, one callback turns every row into the arguments of the function, so a new
 * case usually needs just a new row. The helpers are called directly, without a screen or a
 * network.
 */
import { getAvailableMethodsFromService, getContactLink } from './contactMethods';
import { formatAvailableUntil } from './formatAvailableUntil';
import { getCancelSubscriptionIntroRoute } from './getCancelSubscriptionIntroRoute';
import { getEventProps, judgeRunState } from './runState';
import { getCancellationSubtitle, getMonthlySaving } from './savings';

const instructions = { cancel_instructions_html: '<p>Call</p>' };
const gym = { slug: 'planet-fitness', cancellable: true };

// A first value of `null` means that there is no subscription at all, so the service's own
// `cancellable` decides. With a subscription, its flag wins: `false` beats a service with
// `cancellable: true`, and `true` beats one with `cancellable: false`.
test.each([
  [null, null, 'ServiceSearch'],
  [true, null, 'ServiceSearch'],
  [false, null, 'NotCancellable'],
  [false, { cancellable: true, cancel_instructions_html: '' }, 'NotCancellable'],
  [false, { ...instructions, cancel_method: 'not_supported' }, 'LetsCancelTogether'],
  [false, instructions, 'SelfOnlineInstructions'],
  [null, { cancellable: false }, 'NotCancellable'],
  [true, { cancellable: false }, 'Intro'],
  [null, { ...gym, cancel_method: 'letter' }, 'IntroPlanetFitness'],
  [null, gym, 'Intro'],
  [null, { cancellable: true, cancel_method: 'letter' }, 'Intro'],
])(
  'for a subscription with `isCancellable: %s` and the service %j, canceling starts on the page %s',
  (isCancellable, service, route) => {
    expect(
      getCancelSubscriptionIntroRoute({
        subscription: isCancellable === null ? null : { _id: 1, isCancellable },
        service: service && { _id: 2, slug: 'other', ...service },
      }),
    ).toBe(`CancelSubscription_${route}`);
  },
);

// Amounts are in cents: 1799 × 12 = 21,588, shown as $215.88, and 13,900 / 12 is about 1158, shown
// as $11.58. A frequency of 0 counts as unknown, which leaves the single charge and no monthly
// figure.
test.each([
  [1799, 12, 'up to $215.88 per year', '$17.99'],
  [13_900, 1, 'up to $139.00 per year', '$11.58'],
  [1599, 0, 'up to $15.99', undefined],
  [null, 12, 'money', undefined],
])(
  'canceling a subscription of %s cents that is charged %s times a year saves %s',
  (amount, frequency, yearly, monthly) => {
    const subscription = { frequency, lastTransaction: amount ? { amount } : null };
    expect(getCancellationSubtitle(subscription)).toBe(
      `You could save ${yearly} by canceling your subscription.`,
    );
    expect(getMonthlySaving(subscription)).toBe(monthly);
  },
);

test('if a provider has only an email address, the user can cancel with a prepared email', () => {
  const [email, ...others] = getAvailableMethodsFromService({
    phone_number: '',
    support_email: 'help@gym.example',
  });
  expect(others).toEqual([]);
  // The `[^&]*` skips the middle of the letter and also proves that the `&` of the name was
  // escaped, since a bare one would end the match.
  expect(getContactLink({ ...email!, subscriptionName: 'Gym & Spa', userName: 'Sam' })).toMatch(
    /^mailto:help@gym.example\?subject=Please%20cancel%20my%20subscription&body=Hi%2C%0A%0AI'd%20like%20to%20cancel%20Gym%20%26%20Spa[^&]*%0AThanks%2C%0ASam$/,
  );
});

// The second date is already March 8 in UTC, yet its written day must stay. February 30 has the
// right form but does not exist, so it gets the fallback.
test.each([
  ['2025-03-07', 'Mar 07, 2025'],
  ['2025-03-07T23:59:00-11:00', 'Mar 07, 2025'],
  ['2025-02-30', 'the end of your billing cycle'],
  [null, 'the end of your billing cycle'],
])('a subscription with the end date %s is shown as available until %s', (text, words) =>
  expect(formatAvailableUntil(text)).toBe(words),
);

const prompts = [{ answer: null }];
const refused = { loginResult: 'invalidCredentials' };

// The outcome and the reported status can differ: an answered prompt still gives `mfa` but no
// status. A poll time of exactly 120,000 ms is not yet a timeout.
test.each([
  [{ errorMessage: 'Locked', prompts }, {}, 'error', 'MFA Error'],
  [{ prompts }, {}, 'mfa', 'MFA Prompt Found'],
  [{ prompts: [{ answer: '••' }] }, {}, 'mfa', undefined],
  [{ prompts }, { forConfirmationPrompt: true, pollTime: 125_000 }, 'again', 'MFA Error'],
  [refused, {}, 'error', 'Login Failed'],
  [refused, { reliableForNMI: false }, 'success', 'Login Failed'],
  [{ loginResult: 'missingPassword' }, { reliableForNMI: false }, 'error', 'Login Failed'],
  [{ loginResult: 'failure' }, {}, 'success', 'Bot Failed'],
  [{ loginResult: 'somethingNew' }, {}, 'success', 'Login Failed'],
  [null, { pollTime: 120_000 }, 'again', undefined],
  [{}, { pollTime: 125_000 }, 'success', 'MFA Error'],
])(
  'if the cancellation bot reports %j under the conditions %j, the outcome is "%s"',
  (automationRunState, more, outcome, status) => {
    const poll = { automationRunState, pollTime: 0, reliableForNMI: true, ...more };
    expect([judgeRunState(poll), getEventProps(poll)['status']]).toEqual([outcome, status]);
  },
);
