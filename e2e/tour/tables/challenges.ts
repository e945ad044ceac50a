/*
 * Lists the visits to the challenge screens and sheets, with users whose challenges are in
 * different states. The entry screen is reached by a link, while sheets open with parameters, for
 * a certain user or from another sheet. Required callbacks get `nothing`, so that a visit stays on
 * the screen it is meant to show.
 */
import { link, nothing, open, press, see, type Tour } from '../steps.ts';

/**
 * This user's finished challenge serves two entries: the completed sheet, and the badge screen
 * that appears after a press inside that sheet.
 */
const pulse = 'pulse@example.com';
const snapshot = 'snapshot@example.com';
const habit = 'habit@example.com';
/**
 * The confirmation visit starts here too, and waits for the entry screen's text before it opens
 * the next screen.
 */
const challenges = link('/dashboard/challenges');

export const tour: Tour = {
  AppModal_Challenges: { hosts: 'the choice of a challenge and its confirmation' },
  ChallengesEntry: [
    { steps: [challenges] },
    { name: 'joined', user: snapshot, steps: [challenges] },
    { name: 'other cards', variants: { 'challenges-2025-08': 'ctf' }, steps: [challenges] },
  ],
  // The screen calls `onContinue` after three seconds. With an empty function, it stays open.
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
    {
      name: 'completed',
      user: pulse,
      changesData: true,
      steps: [see('Challenge completed'), open('AppModal_ChallengeSheet')],
    },
    {
      name: 'failed',
      user: habit,
      changesData: true,
      // Answers the recommendation survey in advance. The survey opens after 30 seconds on the
      // dashboard, so it could cover the screen on a slow machine.
      steps: async ({ ask }) => {
        // Awaited so that the service has replied before the steps that open the sheet are handed
        // back.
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
};
