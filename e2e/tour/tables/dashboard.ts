/*
 * Lists the visits to the dashboard, its customization, the set-up sheets, the widget pages and
 * the cash management screen. Many dashboard visits differ only in the text they wait for, which
 * also picks the part of the long page to show. Others switch experiments through `variants` or
 * use a user whose data brings up a certain card. The variant objects at the top are shared, so
 * editing one changes several visits.
 */
import { link, open, press, see, type Tour } from '../steps.ts';

/**
 * Turns off two experiments at once. The visits for the income limit and for a user with nothing
 * linked build on it, as does `cashManagement`, so another key here reaches all of them.
 */
const currentSpend = { 'spend-monitor-activation': 'off', streaks: 'off' };
/**
 * The spread copies `currentSpend` and adds one key, which gives three variants in total. The
 * shared object itself stays unchanged.
 */
const cashManagement = { ...currentSpend, 'cash-management': 'safe-to-spend' };
/** Less common variants of several experiments. With them, the dashboard shows fewer cards. */
const quieter = {
  'account-sync-button-frequency': 'on',
  'apple-plaid-integration': 'on',
  'challenges-2025-08': 'off',
  'content-card-polling': 'on',
  'credit-card-debt-paydown-plan-new-users-mar-2026': 'more-menu-only',
  'customize-dashboard-button-primary': 'on',
  'financial-goals-user-with-no-goal-bring-your-own-account-vapor': 'off',
  'hide-experiment-dashboard-cards-for-q5': 'on',
  'hide-financial-education-dashboard-card': 'on',
  'hide-watch-list-dashboard-card': 'on',
  'partnership-offers-screen': 'off',
};
/**
 * The steps that scroll to the end of the dashboard. The first step waits until the lower cards
 * have loaded, because they push the end down.
 */
const toEnd = [see('Ways to Save'), see('Customize My Dashboard')];
/**
 * The same press leads to two different screens. Without a variant it opens the sheet, and with
 * `complete-setup-value-prop` set to `list` it opens the list, so both entries can share these
 * steps.
 */
const openTasks = [press(/Get more from Velmor Money/)];

/**
 * The sync visit accepts "less than a minute ago" as well as "1 minute ago" or "12 minutes ago",
 * so a slow run still passes, while "1 hour ago" doesn't match. The four savings offers are built
 * from pairs: `smart-buckets` becomes both the visit's name and the value of
 * `hysa-positioning-vapor`, and the visit waits for a headline that ends in "with Smart Buckets".
 * There, `as const` keeps each pair a tuple; otherwise name and headline would both have the type
 * `string | RegExp`.
 */
export const tour: Tour = {
  Home_Dashboard: [
    {},
    { name: 'current spend', variants: cashManagement },
    {
      name: 'income limit',
      variants: { ...currentSpend, 'income-limit-on-dashboard-spending-card': 'on' },
    },
    { name: 'savings', steps: [press(/^Savings, /), see('Start Saving')] },
    {
      name: 'just synced',
      variants: quieter,
      steps: [press('Sync now'), see(/^(less than a minute|\d+ minutes?) ago$/)],
      changesData: true,
    },
    { name: 'upcoming', steps: [see('Review Latest Transactions')] },
    { name: 'budget', steps: [see('Left For Spending')] },
    { name: 'watchlist', steps: [see('Ways to Save')] },
    { name: 'offers', steps: [see('Check my rate')] },
    {
      name: 'offers by another name',
      variants: { 'partnerships-screen-naming': 'off' },
      steps: [see('Offers for you')],
    },
    { name: 'campaign', steps: [see('Know when your balance is low')] },
    { name: 'campaign carousel', steps: [see('Stay ahead of bills')] },
    {
      name: 'pay down plan',
      variants: { 'credit-card-debt-paydown-plan-new-users-mar-2026': 'existing-plan-users' },
      steps: [see('Pay Down Plan (Beta)')],
    },
    {
      name: 'ways to save',
      variants: { 'bill-negotiation-offer-card-headline-and-subtext': 'on' },
      steps: [see('Pay less for the same service')],
    },
    { name: 'learning', steps: [see('Your first budget in three numbers')] },
    { name: 'challenges', steps: [see('See all challenges')] },
    { name: 'challenge', user: 'snapshot@example.com', steps: [see('See your review')] },
    { name: 'survey', steps: [see('Disagree')] },
    { name: 'end', steps: toEnd },
    { name: 'end with fewer cards', variants: quieter, steps: toEnd },
    ...(
      [
        ['autopilot-savings', /savings effortlessly$/],
        ['high-interest-rate', /^Multiply your savings/],
        ['interest-rate-opportunity', /^Build your wealth/],
        ['smart-buckets', /with Smart Buckets$/],
      ] as const
    ).map(([name, headline]) => ({
      name,
      variants: { 'hysa-positioning-vapor': name },
      steps: [see(headline)],
    })),
    { name: 'nothing linked', user: 'new@example.com', variants: currentSpend },
    {
      name: 'waiting',
      user: 'waiting@example.com',
      steps: [see('Analyzing data...'), see(/your balances will show up here\.$/)],
      isWaiting: true,
    },
    { name: 'set-up', user: 'thousand@example.com', steps: [press('Completed tasks')] },
    {
      name: 'invitations',
      user: 'thousand@example.com',
      steps: [see('Learn more')],
    },
    { name: 'recommendation', user: 'limits@example.com', steps: [see('Smart Recommendation')] },
    { name: 'journey', user: 'journey@example.com', steps: [see('Get Started')] },
  ],
  AppModal_CustomizeDashboard: [
    {},
    { name: 'cash management', variants: { 'cash-management': 'cash-after-bills' } },
  ],
  AppModal_CompleteSetupValuePropSheet: { steps: openTasks },
  AppModal_CompleteSetupValuePropList: {
    variants: { 'complete-setup-value-prop': 'list' },
    steps: openTasks,
  },
  AppModal_Commitment: { params: { name: 'Samira Okafor' } },
  AppModal_WidgetSplash: { hosts: 'the page about the widgets' },
  WidgetSplash_Main: { steps: [link('/link/widgets')] },
  AppModal_WidgetInstructionsSheet: { params: {} },
  HomeStack_CashManagement: { hosts: 'what is safe to spend' },
  CashManagement: { steps: [open('HomeStack_CashManagement')] },
};
