/*
 * Opens the recent events page unless the user has to migrate first, which also applies if the
 * source is 'experian'. Without a subscription neither condition holds, and
 * `goToCreditReportScreen` decides what opens.
 */
import { getDeepLinkExperianSubscriptionData } from '~/state/credit/getDeepLinkExperianSubscriptionData';
import { openModal } from '../openModal';
import { Route } from '../Route';
import { goToCreditReportScreen } from './goToCreditReportScreen';

export async function openCreditRecentEventsScreen(): Promise<void> {
  const subscription = await getDeepLinkExperianSubscriptionData();
  const isHeldWithBureau = subscription?.subscriptionSource === 'experian';
  if (subscription?.requiresVelmorCreditMigration || isHeldWithBureau) {
    await openModal(Route.AppModal_ExperianVelmorCreditMigration);
  } else await goToCreditReportScreen(Route.HomeStack_CreditScoreRecentEvents);
}
