import { trackEvent } from '~/analytics/trackEvent';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import { showAlert } from '~/navigation/helpers/showAlert';

export function displayExitConfirmationModal(): void {
  trackEvent('Velmor Loans Bail Modal Loaded');
  void showAlert({
    title: 'Are you sure you want to delete your application?',
    message:
      "For security reasons we don't store any of your data before you submit an application. If you exit now you will be required to start over.",
    canClose: true,
    buttons: [
      {
        text: 'Yes, Delete My Application',
        variant: 'primary',
        onPress: () => {
          trackEvent('Velmor Loans Bail Modal Bailed');
          return closeAppModal(Route.AppModal_VelmorLoans);
        },
      },
      {
        text: 'Cancel',
        variant: 'secondary',
        closeOnPress: true,
        onPress: () => trackEvent('Velmor Loans Bail Modal Back to flow'),
      },
    ],
    onDismiss: () => trackEvent('Velmor Loans Bail Modal Dismissed'),
  });
}
