/*
 * Lists the visits to challenges, the weekly review, the category review and the feedback surveys.
 * Step lists at the top hold the paths that several visits share, and `story` computes the path to
 * a given page of the weekly review. Some arrays of visits are generated with `map`, so the order
 * of their values matters. Visits marked with `changesData` alter the user's data, for example by
 * claiming a badge.
 */
import { link, nothing, open, press, see, type Tour } from '../steps.ts';

/**
 * The variables are matched to the names by position, so both lists have to stay in the same
 * order. The cast is needed because `map` returns `string[]`, which has no fixed length.
 */
const [pulse, snapshot, habit, fresh] = ['pulse', 'snapshot', 'habit', 'new'].map(
  (name) => `${name}@example.com`,
) as [string, string, string, string];

const challenges = link('/dashboard/challenges');
/**
 * Goes to a page of the review, counted from 1. The tap leaves the opening page, and each further
 * page takes one press, so `story(2)` presses `Next insight` once and `story(7)` six times.
 */
const story = (step: number) => [
  open('AppModal_WeeklyReview'),
  press(/Tap to go/),
  ...Array.from({ length: step - 1 }, () => press('Next insight')),
];
const cards = [open('AppModal_ReviewCategories'), press('Got it!'), see('1 of 10')];
/**
 * Waits for the survey to show before opening the page inside it. The score of 9 is fixed here, so
 * the visit named `score 3` also passes this page with 9, and only its last step uses 3.
 */
const reason = [
  open('AppModal_NpsFeedback'),
  see('Ask me later'),
  open('NpsFeedback_QualitativeInput', { score: 9 }),
  see(/primary reason/),
];

/**
 * In the weekly review, the position of a name decides its page: `total` has index 0 and gets
 * `story(2)`, while `largest` has index 4 and gets `story(6)`. The `end` visit continues with
 * `story(7)`, so a name added to the list means raising that number too.
 */
export const tour: Tour = {
  AppModal_FinancialGoalsSurveyComment: {
    params: {
      title: 'Tell us more',
      subtitle: 'What would make saving easier?',
      onSubmit: nothing,
    },
  },
  AppModal_Challenges: { hosts: 'the choice of a challenge and its confirmation' },
  ChallengesEntry: [
    { steps: [challenges] },
    { name: 'joined', user: snapshot, steps: [challenges] },
    { name: 'other cards', variants: { 'challenges-2025-08': 'ctf' }, steps: [challenges] },
  ],
  // It moves on after three seconds; with nowhere to go it stays to be looked at.
  ChallengesConfirmation: {
    steps: [
      challenges,
      see('Rise to the challenge'),
      open('ChallengesConfirmation', { entryPoint: 'onboarding', onContinue: nothing }),
    ],
  },
  AppModal_JoinChallengeSheet: {
    params: { challengeType: 'weekly_snapshot', onJoinChallenge: nothing },
  },
  AppModal_ChallengesSpendingSheet: { params: { entryPoint: 'dashboard', onContinue: nothing } },
  AppModal_ChallengeSheet: [
    { user: snapshot },
    { name: 'completed', user: pulse, changesData: true },
    {
      name: 'failed',
      user: habit,
      changesData: true,
      // Or the recommendation survey would come up over it on a slow machine.
      steps: async ({ ask }) => {
        // Has to be answered before the steps are returned, since they open the sheet that the
        // survey could cover.
        await ask(
          'mutation { SubmitNpsResponse(input: { score: 9, product: velmor_money }) { __typename } }',
        );
        return [open('AppModal_ChallengeSheet')];
      },
    },
  ],
  AppModal_ChallengeCompleted: {
    user: pulse,
    changesData: true,
    steps: [open('AppModal_ChallengeSheet'), see('3/3 logins'), press('Claim your badge')],
  },
  AppModal_ChallengeProfileSheet: {
    params: {
      challengeType: 'challenge_accepted',
      dateText: 'August 5, 2025',
      shareDateText: 'August 5',
    },
  },
  AppModal_ChallengesFeedback: {},
  AppModal_ChallengesFeedbackWhyNot: {},
  AppModal_ChallengesFeedbackWeeklySnapshot: {},
  AppModal_StreaksDetailSheet: [{}, { name: 'no streak', user: fresh }],
  AppModal_WeeklyReview: [
    {},
    ...['total', 'categories', 'merchants', 'comparison', 'largest'].map((name, index) => ({
      name,
      steps: story(index + 2),
    })),
    { name: 'end', steps: story(7), changesData: true },
    { name: 'empty', user: fresh, steps: story(2) },
  ],
  AppModal_ReviewCategories: [
    { name: 'introduction' },
    { steps: cards },
    { name: 'legacy', variants: { 'financial-review-swipey-cards': 'off' }, steps: cards },
    { name: 'short names', variants: { 'category-review-v2': 'off' }, steps: cards },
    { name: 'caught up', user: fresh },
  ],
  AppModal_FinancialImprovementSurveyFeedback: {
    params: { userAgeInDays: 0, userSentiment: 'agree', source: 'email' },
  },
  AppModal_FinancialImprovementSurveyConfirmation: {
    params: { onCloseConfirmationScreen: nothing },
  },
  AppModal_LeaveFeedback: { params: { feature: 'spending' } },
  AppModal_NpsFeedback: { hosts: 'the steps of the recommendation survey' },
  NpsFeedback_ScorePrompt: { steps: [open('AppModal_NpsFeedback')] },
  NpsFeedback_QualitativeInput: { steps: reason },
  NpsFeedback_Done: [9, 3].map((score) => ({
    name: `score ${score}`,
    steps: [...reason, open('NpsFeedback_Done', { score })],
  })),
  AppModal_VelmorMoneyReferralsFork: {},
  AppModal_CannyScreen: {},
};
