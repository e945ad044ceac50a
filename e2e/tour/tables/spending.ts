/*
 * Maps the spending tab, its lists and the spending quiz to the steps that show them. Tab entries
 * start from `enter`, which chooses the time range, and then bring one part of the page into view.
 * List entries use links for the previous month, worked out once when the module loads. Quiz
 * entries either answer from the start or jump to a follow-up through `step`, and `after` moves
 * from there to the next question.
 */
import { link, open, press, see, type Tour } from '../steps.ts';

const limits = 'limits@example.com';

/**
 * The press on 'View my spending' gets past the introduction, which the first tab entry shows by
 * leaving these steps out. Without an argument `forTimeRange` is undefined, so no range is asked
 * for.
 */
const enter = (forTimeRange?: 'lastMonth' | 'lastWeek') => [
  open('Home_Spending', { forTimeRange }),
  press('View my spending'),
];
const tab = enter();
const lastMonth = enter('lastMonth');

const before = new Date();
// Day 0 is the last day of the month before, and the year follows: 15 March 2026 becomes 28
// February 2026, and 10 January 2026 becomes 31 December 2025. Taking one from the month instead
// would fail on 31 March, because 31 February rolls over into March.
before.setDate(0);
/**
 * `getMonth` counts from 0, hence the added 1: a date in February 2026 gives `month=2&year=2026`.
 * Both parts come from the same shifted date, so a December link carries the earlier year.
 */
const list = (name: string) =>
  link(`/dashboard/spending/${name}?month=${before.getMonth() + 1}&year=${before.getFullYear()}`);

/**
 * The three flags go off together for the entries named 'older', which repeat the paths of newer
 * ones. Only the tags entry looks for a different label, 'Add custom tag' in place of 'Create new
 * tag'.
 */
const older = {
  'improved-tags-management': 'off',
  'refund-spending-visualization': 'off',
  'spending-insights-screens': 'off',
};

const quiz = open('SpendingQuiz');
/**
 * The real way into the first question. Its follow-up continues from here by submitting and
 * continuing, while the later follow-ups are opened directly.
 */
const start = [quiz, press('Start quiz'), see('Question 1 of 5')];
/**
 * The quiz has to be open and showing '5 questions' before one of its inner screens is opened. The
 * type admits only the follow-ups of questions 1 to 4, so a misspelt name fails type checking.
 */
const step = (name: `SpendingQuiz_Question${1 | 2 | 3 | 4}FollowUp`) => [
  quiz,
  see('5 questions'),
  open(name),
];
/**
 * Leads to the question after the named one: `after('SpendingQuiz_Question1FollowUp')` ends at
 * question 2. The parameter type is taken from `step`, so the two accept the same names.
 */
const after = (name: Parameters<typeof step>[0]) => [...step(name), press('Next question')];

/**
 * The entries for questions 4 and 5 go one stage further than those for 2 and 3: they also choose
 * an answer and submit it. The results entry cannot jump; it starts at the fourth follow-up,
 * answers the fifth question and continues.
 */
export const tour: Tour = {
  Home_Spending: [
    { name: 'introduction' },
    { steps: tab },
    {
      name: 'limit',
      variants: { 'spend-monitor-activation': 'in-app-with-activation' },
      steps: [...tab, see('Projected Spend')],
    },
    { name: 'budget', steps: [...tab, see('Left For Spending')] },
    { name: 'breakdown', steps: [...lastMonth, see('See More')] },
    { name: 'insights', steps: [...lastMonth, see('Noteworthy')] },
    { name: 'end', steps: [...lastMonth, see('Report a data problem')] },
    { name: 'quarter', steps: [...tab, press('Quarter'), press(/^Total Spend.*\$/)] },
    { name: 'week', steps: [...enter('lastWeek'), see('By Date')], leavesTraces: true },
    { name: 'tags', steps: [...tab, press('Tags breakdown'), see('Create new tag')] },
    { name: 'older breakdown', variants: older, steps: [...lastMonth, see('See More')] },
    { name: 'older insights', variants: older, steps: [...lastMonth, see('Noteworthy')] },
    {
      name: 'older tags',
      variants: older,
      steps: [...tab, press('Tags breakdown'), see('Add custom tag')],
    },
    { name: 'low balance', user: limits, steps: tab },
    {
      name: 'no limit',
      user: limits,
      variants: { 'spend-monitor-activation': 'standalone-onboarding' },
      steps: [...tab, see('Projected Spend')],
    },
    { name: 'unlinked card', user: limits, steps: [...lastMonth, see('See More')] },
    {
      name: 'no activation',
      user: limits,
      variants: { 'spend-monitor-activation': 'off' },
      steps: [...tab, see('Start a Budget')],
    },
    { name: 'nothing linked', user: 'new@example.com', steps: tab },
    { name: 'waiting', user: 'waiting@example.com', steps: tab },
  ],
  HomeStack_SpendToIncomeL2: {},

  AppModal_EditSpendLimitSheet: [{ user: limits }, { name: 'no history', user: 'new@example.com' }],
  AppModal_EnableSpendProjectionModal: {
    params: {
      enableProjectionEventProps: {
        spendLimitType: 'income',
        placement: 'Spend Tab Enable Button',
        projectionToLimitRatio: 0,
      },
    },
  },
  AppModal_ProjectedSpendDetails: [{}, { name: 'none yet', user: 'new@example.com' }],
  AppModal_SpendProjectionUpcomingBills: {},

  AppModal_CategorySummaryListModal: { params: { openedFrom: 'spendingBreakdown' } },
  AppModal_TagsSummaryModal: { params: { openedFrom: 'spendingBreakdown' } },
  AppModal_SectionedTagsSummaryModal: { params: { openedFrom: 'spendingBreakdown' } },

  AppModal_SpendingLargestTransactions: { steps: [list('largestTransactions')] },
  AppModal_SpendingFrequentSpend: { steps: [list('frequentSpend')] },
  AppModal_SpendingUncategorized: [
    { steps: [list('needsCategorization')] },
    { name: 'empty', user: 'new@example.com', steps: [list('needsCategorization')] },
  ],
  AppModal_SpendingNoteworthy: [
    { steps: [list('noteworthy')] },
    { name: 'empty', user: limits, steps: [list('noteworthy')] },
  ],
  AppModal_SpendingRefundSpend: { steps: [...lastMonth, press(/^Learn more about refunds/)] },

  SpendingQuiz: { hosts: 'the steps of the spending quiz' },
  SpendingQuiz_Intro: { steps: [quiz] },
  SpendingQuiz_Question1: { steps: start },
  SpendingQuiz_Question1FollowUp: { steps: [...start, press('Submit'), press('Continue')] },
  SpendingQuiz_Question2: { steps: after('SpendingQuiz_Question1FollowUp') },
  SpendingQuiz_Question2FollowUp: { steps: step('SpendingQuiz_Question2FollowUp') },
  SpendingQuiz_Question3: { steps: after('SpendingQuiz_Question2FollowUp') },
  SpendingQuiz_Question3FollowUp: { steps: step('SpendingQuiz_Question3FollowUp') },
  SpendingQuiz_Question4: {
    steps: [...after('SpendingQuiz_Question3FollowUp'), press('Home & Garden'), press('Submit')],
  },
  SpendingQuiz_Question4FollowUp: { steps: step('SpendingQuiz_Question4FollowUp') },
  SpendingQuiz_Question5: {
    steps: [...after('SpendingQuiz_Question4FollowUp'), press('Lottery Tickets'), press('Submit')],
  },
  SpendingQuiz_Results: {
    steps: [
      ...step('SpendingQuiz_Question4FollowUp'),
      press(/^Remind me/),
      press('Next question'),
      press('Lottery Tickets'),
      press('Submit'),
      press('Continue'),
    ],
  },
};
