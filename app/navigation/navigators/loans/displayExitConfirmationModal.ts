import { trackEvent } from '~/analytics/trackEvent';
import { showAlert } from '~/navigation/helpers/showAlert';

export function displayExitConfirmationModal(closeModal: () => Promise<void>): void {
  trackEvent('Velmor Loans Bail Modal Loaded');
  void showAlert({
    title: 'Are you sure you want to delete your application?',
    message:
      "For security reasons we don't store any of your data before you submit an application. If you exit now you will be required to start over.",
    canClose: true,
    buttons: [
      {
        text: 'Yes, Delete My Application',
        variant: 'warning',
        onPress: () => {
          trackEvent('Velmor Loans Bail Modal Bailed');
          return closeModal();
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
