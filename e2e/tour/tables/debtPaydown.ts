/*
 * Leads the tour through the set-up of a debt paydown plan and through the views of an existing
 * one. The set-up paths grow page by page with `goOn`, so a change to an early path affects the
 * later ones. From `goal` on, the paths lack their beginning, and `withOneCard` puts it in front
 * after asking the service which cards to deselect. Paths into an existing plan build on
 * `progress`. One visit first replaces the plan through `beginToday`.
 */
import { DateTime } from 'luxon';
import type { ServiceAccess, Step } from '../Stop.ts';
import { drag, fill, open, press, see, type Tour } from '../steps.ts';

/**
 * Presses Continue, and waits until the next page shows `words`. Without waiting, a later press
 * could reach the same page again, because every page has this button.
 */
const goOn = (steps: Step[], words: string | RegExp) => [...steps, press('Continue'), see(words)];

/**
 * A user without a debt plan. The tour's default user already has one, so the app would open that
 * plan instead of the setup.
 */
const family = {
  user: 'pulse@example.com',
  variants: { 'debt-paydown-plan-inline-feedback': 'on' },
};

const GOAL = /^Monthly pay down goal/;
const start = [open('AppModal_DebtPaydownPlan_Onboarding'), see(/^Say goodbye/)];
const cards = goOn(start, 'Select all that apply.');
/**
 * Waits for a card by name before pressing Continue, because the page's heading alone doesn't show
 * that the cards have loaded.
 */
const order = goOn([...cards, see('Summit Cash Back')], /^In what order/);

/**
 * Continues the setup with only one credit card. The app has selected all cards with a balance, so
 * the other ones have to be deselected.
 */
const withOneCard =
  (after: Step[]) =>
  async ({ ask }: ServiceAccess): Promise<Step[]> => {
    // The names are looked up when the visit runs, so the steps follow the user's current accounts
    // instead of a fixed list.
    const { viewer } = await ask(`{ viewer { accounts(enabled: true, customType: credit,
      excludeAccountsWithoutTransactions: true) { edges { node { name currentBalance } } } } }`);
    const edges: { node: { name: string; currentBalance: number } }[] = viewer.accounts.edges;
    // Drops cards with a zero balance, then keeps the first of the rest selected. With balances of
    // 1200, 0, 300 and 50, the cards with 300 and 50 are deselected. With one such card or none,
    // `others` is empty and nothing is pressed.
    const [, ...others] = edges.filter(({ node }) => node.currentBalance !== 0);
    return [
      ...cards,
      ...others.map(({ node }) => press(`Deselect account ${node.name}`)),
      ...after,
    ];
  };

/**
 * Begins on the page for selecting cards, so it works only behind `cards`, which `withOneCard`
 * supplies. With a single card there is nothing to put in order, so Continue is expected to lead
 * straight to the minimum due.
 */
const goal = [...goOn([see('Summit Cash Back')], /^Minimum due/), fill(GOAL, '$400')];
const review = goOn(goal, 'Review your pay down plan');

/**
 * In the entries, this comes after `...family` and replaces its `variants` as a whole. Nothing is
 * merged, so both experiments have to be listed here.
 */
const variants = {
  'debt-paydown-animated-explain-screens': 'off',
  'debt-paydown-plan-inline-feedback': 'off',
};
/**
 * The explanation splits after the review page. This branch needs `variants`, which turns the
 * animated pages off.
 */
const example = goOn(review, /^Here's an example/);
const paying = goOn(example, /^Pay your monthly goal/);
const spending = goOn(paying, /^Try not to spend/);

/**
 * The animated branch also starts at `review`, but runs with the variants from `family`.
 */
const intro = goOn(review, /^Here's how it works/);
const ring = goOn(intro, /^Your ring represents/);
const payments = goOn(ring, /^Make credit card payments/);
const purchases = goOn(payments, /^New spending/);
const catchUp = goOn(purchases, /^Pay back additional/);

const progress = [open('HomeStack_DebtManagerPaydownPlan'), see(/left to pay in/)];
const myPlan = [...progress, press('My plan'), see('Top Priority Card')];
/**
 * Reaches the same page as the set-up does, but from an existing plan. That is why the `edit`
 * visit does without `family`.
 */
const editGoal = [...myPlan, press(/^Edit monthly payment for/), see(/^Minimum due/)];
/**
 * Counts back across the turn of the year: in March 2026 the result is `2025-11`.
 */
const firstMonth = DateTime.local().minus({ months: 4 }).toFormat('yyyy-MM');

const cardInFront = [...progress, press(/^Summit Cash Back/), see('Top Priority')];

/**
 * Replaces the user's debt plan with one that begins today. On this first day, the list of a card's
 * transactions shows no earlier purchases.
 */
async function beginToday({ ask }: ServiceAccess): Promise<void> {
  // Taken once, so the month in the query and the start of the new plan come from the same moment,
  // even around midnight.
  const now = DateTime.local();
  const { viewer } = await ask(`{ viewer {
    debtPaydownMonthlyDetails(month: "${now.toFormat('yyyy-MM')}") { planId accounts { account { id } } } } }`);
  // Read before the deletion, because the new plan reuses these accounts.
  const { planId, accounts } = viewer.debtPaydownMonthlyDetails;
  // The verb fills both names in the mutation: `Delete` gives the type
  // `DeleteDebtPaydownPlanInput` and the field `deleteDebtPaydownPlan`. It therefore has to be
  // capitalized.
  const change = (verb: string, input: object) =>
    ask(
      `mutation ($input: ${verb}DebtPaydownPlanInput!) {
        plan: ${verb.toLowerCase()}DebtPaydownPlan(input: $input) { viewer { id } } }`,
      { input },
    );
  await change('Delete', { planId });
  // Sent only after the deletion has been answered. The accounts keep the order in which they were
  // read, with priorities from 0 upwards, and each gets the same monthly amount.
  await change('Create', {
    effectiveFrom: now.toISO(),
    accounts: accounts.map(({ account }: { account: { id: string } }, index: number) => ({
      accountNodeId: account.id,
      monthlyAmount: 20_000,
      priorityOrder: index,
    })),
  });
}

// Most of these visits have `changesData`, because they open the selection of cards. Opening that
// page turns on minimum payments for the user.
export const tour: Tour = {
  AppModal_DebtPaydownPlan_Onboarding: { hosts: 'the steps of the set-up' },
  DebtManager_PaydownPlan_OnboardingStart: { ...family, steps: start },
  DebtManager_PaydownPlan_OnboardingConfirmCards: [
    { ...family, steps: cards, changesData: true },
    { name: 'empty', user: 'new@example.com', steps: cards, changesData: true },
    {
      name: 'waiting',
      user: 'waiting@example.com',
      steps: [...cards, see(/your cards will show up here\.$/)],
      changesData: true,
      isWaiting: true,
    },
  ],
  DebtManager_PaydownPlan_OnboardingSequenceCards: [
    { ...family, steps: order, changesData: true },
    {
      name: 'dragged',
      ...family,
      steps: [...order, drag('Summit Cash Back')],
      changesData: true,
      moves: true,
    },
  ],
  DebtManager_PaydownPlan_OnboardingCollectCardData: [
    { ...family, steps: goOn(order, /^Minimum due/), changesData: true },
    { name: 'edit', steps: editGoal },
  ],
  DebtManager_PaydownPlan_OnboardingReviewPlan: {
    ...family,
    steps: withOneCard(review),
    changesData: true,
  },
  DebtManager_PaydownPlan_OnboardingRingExplain1: {
    ...family,
    variants,
    steps: withOneCard(example),
    changesData: true,
  },
  DebtManager_PaydownPlan_OnboardingRingExplain2: {
    ...family,
    variants,
    steps: withOneCard(paying),
    changesData: true,
  },
  DebtManager_PaydownPlan_OnboardingRingExplain3: {
    ...family,
    variants,
    steps: withOneCard(spending),
    changesData: true,
  },
  DebtManager_PaydownPlan_OnboardingRingExplain4: {
    ...family,
    variants,
    steps: withOneCard(goOn(spending, 'Credit card III')),
    changesData: true,
  },
  DebtManager_PaydownPlan_OnboardingAnimatedExplainTextIntro: {
    ...family,
    steps: withOneCard(intro),
    changesData: true,
  },
  DebtManager_PaydownPlan_OnboardingAnimatedExplainRingIntro: {
    ...family,
    steps: withOneCard(ring),
    changesData: true,
  },
  DebtManager_PaydownPlan_OnboardingAnimatedExplainPositiveProgress: {
    ...family,
    steps: withOneCard(payments),
    changesData: true,
    moves: true,
  },
  DebtManager_PaydownPlan_OnboardingAnimatedExplainAdditionalSpend: {
    ...family,
    steps: withOneCard(purchases),
    changesData: true,
    moves: true,
  },
  DebtManager_PaydownPlan_OnboardingAnimatedExplainCatchUp: {
    ...family,
    steps: withOneCard(catchUp),
    changesData: true,
  },
  DebtManager_PaydownPlan_OnboardingAnimatedExplainCloseRing: {
    ...family,
    steps: withOneCard(goOn(catchUp, /^Close your ring/)),
    changesData: true,
  },
  HomeStack_DebtManagerPaydownPlan: { hosts: 'the two tabs of the plan' },
  DebtManager_PaydownPlan_View_MonthlyProgress: [
    { steps: progress },
    {
      name: 'met',
      steps: [
        open('HomeStack_DebtManagerPaydownPlan', { yearMonth: firstMonth }),
        see(/^0 cards not paid/),
      ],
    },
  ],
  DebtManager_PaydownPlan_View_MyPlan: { steps: myPlan },
  AppModal_DebtPaydownPlan_UpdateCardOptions: {
    steps: [...editGoal, press('Options'), see('Remove from Plan')],
  },
  AppModal_DebtPaydownAccountTransactions: [
    { steps: cardInFront },
    {
      name: 'begun today',
      async steps(backstage) {
        // The replacement has to finish before the steps are returned, or the card could still
        // show the old plan's transactions.
        await beginToday(backstage);
        return cardInFront;
      },
      changesData: true,
    },
  ],
};
