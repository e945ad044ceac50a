/*
 * Opens the challenges modal directly on its confirmation route and does not wait for the
 * navigation.
 */
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

export const showChallengeAccepted = (): void =>
  void openModal(Route.AppModal_Challenges, {
    entryPoint: 'dashboard',
    initialRouteName: Route.ChallengesConfirmation,
  });
