/**
 * Defines the steps and levels of the journey card, and the order of the levels for each variant.
 * Each step's `mark` is the name under which the user's outcome for it is stored, so changing one
 * makes `journeyOf` treat steps that users have already ended as open. Levels refer to steps by
 * key, and `journeyOf` looks up the texts and marks with that key.
 */
export const STEPS = {
  cancel_subscriptions: {
    mark: 'user_journey_cancel_subscriptions_funnel_entered',
    title: 'Cancel unwanted subscriptions',
    description: 'Look through what you pay for. We can cancel what you no longer use.',
    iconKey: 'moneyCut',
  },
  lower_bills: {
    mark: 'user_journey_lower_bills_funnel_entered',
    title: 'Lower your bills',
    description: 'Let us ask your providers for a better price.',
    iconKey: 'billsUtilities',
  },
  partner_offers: {
    mark: 'user_journey_partner_offers_funnel_entered',
    title: 'Explore savings offers',
    description: 'See whether a partner can beat what you pay today.',
    iconKey: 'starBorder',
  },
  goals_activation: {
    mark: 'user_journey_goals_funnel_entered',
    title: 'Start a savings goal',
    description: 'Choose what to save for, and put money aside automatically.',
    iconKey: 'piggyBank',
  },
  budget_activation: {
    mark: 'user_journey_budget_activation_funnel_entered',
    title: 'Set up a budget',
    description: 'Decide how much you want to spend each month.',
    iconKey: 'budget',
  },
  category_review: {
    mark: 'user_journey_category_review_funnel_entered',
    title: 'Review your categories',
    description: 'Make sure your latest purchases are in the right categories.',
    iconKey: 'checkCircle',
  },
  watch_list_activation: {
    mark: 'user_journey_watch_list_funnel_entered',
    title: 'Build a watchlist',
    description: 'Keep an eye on the categories and merchants that add up.',
    iconKey: 'visibility',
  },
};

/**
 * Derived from the keys of `STEPS`, so a level can't name a step that has no mark or texts.
 */
export type Step = keyof typeof STEPS;

export interface Level {
  level: string;
  title: string;
  description: string;
  /**
   * Their order matters: the first step that is neither completed nor skipped is the current one.
   */
  steps: Step[];
}

const level = (key: string, title: string, description: string, steps: Step[] = []): Level => ({
  level: key,
  title,
  description,
  steps,
});

/**
 * The first level has no steps, so it is never the current level. It appears only in the order of
 * levels.
 */
const start = [
  level('getting_started', 'Getting started', 'Great job on starting your financial journey!'),
  level(
    'cut_waste',
    'Cost Cutting',
    'Take the next step of your journey with these cost savings.',
    ['cancel_subscriptions', 'lower_bills', 'partner_offers'],
  ),
];
const savings = level('savings', 'Savings', 'Put the money you’ve freed up to work.', [
  'goals_activation',
]);
const spending = level(
  'spend_management',
  'Spend Control',
  'Know where your money goes, and take control of it.',
  ['budget_activation', 'category_review', 'watch_list_activation'],
);
/**
 * `journeyOf` picks these two by their position from the end of the list, so they must stay last
 * and in this order. They have no steps, because they depend on the user's plans and settings
 * instead of marks.
 */
const end = [
  level(
    'complete_journey',
    'Complete Your Journey',
    'Set up a budget, a goal and your net worth to finish.',
  ),
  level('finished', 'Journey Complete', 'You’ve set up everything you need. Well done!'),
];

/** Levels by variant of the experiment `cut-waste-journey`. */
export const LEVELS = new Map([
  ['savings', [...start, savings, spending, ...end]],
  ['spend', [...start, spending, savings, ...end]],
]);
