/*
 * Turns goals into selector options with a label and an icon.
 */
import type { IconName } from '~/component-library';
import type { ChosenGoal } from '~/state/slices/goals/goalsReducer';
import type { SelectorOption } from '~/components/onboarding/OnboardingMultiOptionSelector';
import { shuffle } from '~/utilities/values/shuffle';

const ICONS: Record<string, IconName> = {
  'buy-car': 'car',
  'debt-generic': 'creditCard',
  'buy-home': 'house',
  'save-for-other': 'piggyBank',
  'home-improvement': 'mechanic',
  'save-for-education': 'graduationCap',
  retirement: 'golfCart',
  'not-sure': 'moreHoriz',
  savings: 'piggyBank',
  reduce_spend: 'wallet',
  manage_finances: 'pieChart',
  debt: 'moneyStack',
  other: 'shapes',
  emergency_fund: 'umbrella',
  car: 'car',
  house: 'forSale',
  pay_off_debt: 'moneyStack',
  savings_other: 'shapes',
};

/**
 * At most one goal with these slugs is shown.
 */
const CATCH_ALL = ['not-sure', 'other', 'savings_other'];

/**
 * Shuffles the goals, so that their order does not influence the user. The goal for “something
 * else” comes last.
 */
export function getGoalOptions(goals: readonly ChosenGoal[]): SelectorOption[] {
  // Takes the first match in the order of `goals`, not of `CATCH_ALL`. Further matches are
  // dropped, because the next line filters them all out.
  const last = goals.find(({ slug }) => CATCH_ALL.includes(slug));
  const others = goals.filter(({ slug }) => !CATCH_ALL.includes(slug));
  // The order changes with every call, so callers should memoize the result. `Object.hasOwn` keeps
  // a slug such as `constructor` from finding an inherited property; unknown slugs get no icon.
  return [...shuffle(others), ...(last ? [last] : [])].map(({ id, goalName, slug }) => ({
    id,
    label: goalName,
    icon: Object.hasOwn(ICONS, slug) ? ICONS[slug] : undefined,
  }));
}
