import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';
import { resetPropertyMortgageState } from '~/state/stores/propertyMortgage/usePropertyMortgageStore';

export const closeAddFlow = () => void closeAppModal(Route.AppModal_GrowAddAssetDebt);

export async function leaveAddFlowFor(mode: 'assets' | 'debt'): Promise<void> {
  await closeAppModal(Route.AppModal_GrowAddAssetDebt);
  await jumpToHomeScreen(Route.Home_NetWorth, { mode });
}

export const askToExitWizard = () =>
  void showAlert({
    title: 'Are you sure you want to exit?',
    message: 'If you leave now, you will lose your progress',
    buttons: [
      {
        text: 'Exit',
        variant: 'primary',
        onPress: () => {
          closeAddFlow();
          resetPropertyMortgageState();
        },
      },
    ],
  });
