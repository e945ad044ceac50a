/*
 * Checks the steps in order, so a user who needs both the migration and the verification gets the
 * migration first.
 */
import { getDeepLinkExperianSubscriptionData } from '~/state/credit/getDeepLinkExperianSubscriptionData';
import { jumpToHomeScreen } from '../jumpToHomeScreen';
import { openModal } from '../openModal';
import { Route } from '../Route';

/** Opens the credit score, or the step that the user must complete first. */
export async function openCreditScoreScreen(): Promise<void> {
  const subscription = await getDeepLinkExperianSubscriptionData();
  if (subscription?.requiresVelmorCreditMigration) {
    await openModal(Route.AppModal_ExperianVelmorCreditMigration);
  } else if (subscription?.isVerifiedWithExperian === false) {
    // Needs an explicit false. A missing subscription opens the credit report tab instead. A
    // source of null means not enrolled, and another source means enrolled but not verified.
    await openModal(Route.AppModal_CreditScoreEnroll, {
      enrollmentPath: 'DeepLink',
      isEnrolled: subscription.subscriptionSource !== null,
      conversionScreen: 'DeepLink',
    });
  } else await jumpToHomeScreen(Route.Home_CreditReport);
}
