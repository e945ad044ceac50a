import { link, open, press, see, type Tour } from '../steps.ts';

const currentSpend = { 'spend-monitor-activation': 'off', streaks: 'off' };
const cashManagement = { ...currentSpend, 'cash-management': 'safe-to-spend' };
const openTasks = [press(/Get more from Velmor Money/)];

export const tour: Tour = {
  Home_Dashboard: [
    {},
    { name: 'current spend', variants: cashManagement },
    {
      name: 'income limit',
      variants: { ...currentSpend, 'income-limit-on-dashboard-spending-card': 'on' },
    },
    { name: 'savings', steps: [press(/^Savings, /), see('Start Saving')] },
    { name: 'upcoming', steps: [see('Review Latest Transactions')] },
    { name: 'budget', steps: [see('Left For Spending')] },
    { name: 'watchlist', steps: [see('Ways to Save')] },
    { name: 'offers', steps: [see('Check my rate')] },
    { name: 'campaign', steps: [see('Hear about a low balance first')] },
    { name: 'campaign carousel', steps: [see('Stay ahead of bills')] },
    { name: 'learning', steps: [see('Your first budget in three numbers')] },
    { name: 'challenges', steps: [see('See all challenges')] },
    { name: 'challenge', user: 'snapshot@example.com', steps: [see('See your review')] },
    { name: 'survey', steps: [see('Disagree')] },
    { name: 'end', steps: [see('Customize My Dashboard')] },
    { name: 'nothing linked', user: 'new@example.com', variants: currentSpend },
    { name: 'set-up', user: 'thousand@example.com', steps: [press('Completed tasks')] },
    {
      name: 'invitations',
      user: 'thousand@example.com',
      variants: { 'watch-lists-rc1': 'on' },
      steps: [see('Learn more'), see('Smart Recommendation'), see('Start Saving With Goals')],
    },
    { name: 'journey', user: 'journey@example.com', steps: [see('Get Started')] },
  ],
  AppModal_CustomizeDashboard: {},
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
