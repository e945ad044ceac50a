import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

export const closeAddFlow = () => void closeAppModal(Route.AppModal_GrowAddAssetDebt);

export async function leaveAddFlowFor(mode: 'assets' | 'debt'): Promise<void> {
  await closeAppModal(Route.AppModal_GrowAddAssetDebt);
  await jumpToHomeScreen(Route.Home_NetWorth, { mode });
}

export const askToExitWizard = () =>
  void openModal(Route.AppModal_GrowExitPropertyMortgage, { onExit: closeAddFlow });
