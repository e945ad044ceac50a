/*
 * Connects the challenges routes to their params and to the components that show them. The flow
 * has a modal navigator, an entry and a confirmation screen, with sheets and feedback screens as
 * modal routes of their own. A param type is looked up by `Route` key at compile time, and the
 * loader under the same key imports the component at run time. Every route declared here has a
 * loader in `challenges`, and the two lists should stay in step.
 */
import { Route } from '~/navigation/helpers/Route';
import type { ChallengeCompleted } from '~/screens/challenges/ChallengeCompleted';
import type { ChallengeProfileSheet } from '~/screens/challenges/sheets/ChallengeProfileSheet';
import type { ChallengesSpendingSheet } from '~/screens/challenges/sheets/ChallengesSpendingSheet';
import type { JoinChallengeSheet } from '~/screens/challenges/sheets/JoinChallengeSheet';
import type { ChallengesHost, ChallengesParams } from '../challenges/ChallengesNavigator';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    /**
     * `ChallengesParams` and `ChallengesHost` are exported by the navigator's own module. They are
     * imported as types, so using them here doesn't pull the navigator in early.
     */
    [Route.AppModal_Challenges]: ChallengesParams;
    [Route.ChallengesEntry]: ChallengesHost;
    /**
     * The entry screen must be given a `ChallengesHost`, but the confirmation may be opened
     * without one, so code that reads its params has to handle `undefined`.
     */
    [Route.ChallengesConfirmation]: ChallengesHost | undefined;
    [Route.AppModal_JoinChallengeSheet]: ParamsFrom<typeof JoinChallengeSheet>;
    [Route.AppModal_ChallengesSpendingSheet]: ParamsFrom<typeof ChallengesSpendingSheet>;
    [Route.AppModal_ChallengeSheet]: undefined;
    [Route.AppModal_ChallengeProfileSheet]: ParamsFrom<typeof ChallengeProfileSheet>;
    [Route.AppModal_ChallengeCompleted]: ParamsFrom<typeof ChallengeCompleted>;
    [Route.AppModal_ChallengesFeedback]: undefined;
    [Route.AppModal_ChallengesFeedbackWhyNot]: undefined;
    [Route.AppModal_ChallengesFeedbackWeeklySnapshot]: undefined;
  }
}

export const challenges = {
  // Relative path, because navigators live beside this folder, while screens are reached through
  // the `~` alias.
  [Route.AppModal_Challenges]: async () =>
    (await import('../challenges/ChallengesNavigator')).ModalChallengesNavigator,
  [Route.ChallengesEntry]: async () =>
    (await import('~/screens/challenges/flow/Challenges')).Challenges,
  // The component is called `ChallengeAccepted`, not after the route.
  [Route.ChallengesConfirmation]: async () =>
    (await import('~/screens/challenges/flow/ChallengeAccepted')).ChallengeAccepted,
  [Route.AppModal_JoinChallengeSheet]: async () =>
    (await import('~/screens/challenges/sheets/JoinChallengeSheet')).JoinChallengeSheet,
  [Route.AppModal_ChallengesSpendingSheet]: async () =>
    (await import('~/screens/challenges/sheets/ChallengesSpendingSheet')).ChallengesSpendingSheet,
  [Route.AppModal_ChallengeSheet]: async () =>
    (await import('~/screens/challenges/sheets/ChallengeSheet')).ChallengeSheet,
  [Route.AppModal_ChallengeProfileSheet]: async () =>
    (await import('~/screens/challenges/sheets/ChallengeProfileSheet')).ChallengeProfileSheet,
  [Route.AppModal_ChallengeCompleted]: async () =>
    (await import('~/screens/challenges/ChallengeCompleted')).ChallengeCompleted,
  [Route.AppModal_ChallengesFeedback]: async () =>
    (await import('~/screens/challenges/feedback/ChallengesFeedback')).ChallengesFeedback,
  [Route.AppModal_ChallengesFeedbackWhyNot]: async () =>
    (await import('~/screens/challenges/feedback/ChallengesFeedbackWhyNot'))
      .ChallengesFeedbackWhyNot,
  [Route.AppModal_ChallengesFeedbackWeeklySnapshot]: async () =>
    (await import('~/screens/challenges/feedback/ChallengesFeedbackWeeklySnapshot'))
      .ChallengesFeedbackWeeklySnapshot,
} satisfies ScreenLoaders;
