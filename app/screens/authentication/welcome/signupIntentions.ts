import type { SelectorOption } from '~/components/onboarding/OnboardingMultiOptionSelector';
import { shuffle } from '~/utilities/values/shuffle';

/**
 * The order is random, so that it does not influence the user. It stays the same until the app
 * restarts.
 */
export const signupIntentions: readonly SelectorOption[] = /* @__PURE__ */ shuffle([
  { id: 'cancel', label: 'Cancel my subscriptions', icon: 'moneyCut' },
  { id: 'lower', label: 'Lower my bills', icon: 'lowerBills' },
  { id: 'track', label: 'Track my spending', icon: 'timeline' },
  { id: 'budget', label: 'Create a budget', icon: 'budget' },
  { id: 'netWorth', label: 'Track my net worth', icon: 'chartUp' },
  { id: 'creditScore', label: 'Monitor my credit score', icon: 'score' },
]);
