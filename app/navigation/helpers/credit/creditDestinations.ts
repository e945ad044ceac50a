/*
 * Holds the three places where navigation to the credit score can end.
 * `navigateToCreditScoreScreens` uses this object by default but accepts another of the same
 * shape, so a caller can replace the destinations.
 */
import { jumpToHomeScreen } from '../jumpToHomeScreen';
import { openModal } from '../openModal';
import { Route } from '../Route';

export const creditDestinations = {
  navigateToMigrationModal: () => openModal(Route.AppModal_ExperianVelmorCreditMigration),
  navigateToCreditScoreEnrollModal: ({
    isEnrolled,
    conversionScreen,
  }: {
    isEnrolled: boolean;
    conversionScreen: string;
  }) =>
    openModal(Route.AppModal_CreditScoreEnroll, {
      enrollmentPath: 'DeepLink',
      isEnrolled,
      conversionScreen,
    }),
  navigateToCreditScoreHomeScreen: () => jumpToHomeScreen(Route.Home_CreditReport),
};
