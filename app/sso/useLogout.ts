/*
 * Shows a logout alert and runs the steps of the logout if the user confirms. App state is reset
 * first, then the stored credentials are deleted, and `logOut` comes last. Cancelling changes
 * nothing here and only informs the caller.
 */
import { useCallback } from 'react';
import { showAlert } from '~/navigation/helpers/showAlert';
import { haptics } from '~/platform/haptics/haptics';
import { useResetAllAtoms } from '~/state/atoms/useResetAllAtoms';
import { logOut } from '~/state/slices/session/logOut';
import { logger } from '~/utilities/logger/logger';
import { resetWidgetKeychains } from './keychain';

interface Options {
  onCancel?: () => void;
}

/** Returns a function that asks the user for confirmation and then signs them out. */
export function useLogout({ onCancel }: Options = {}): { onPressLogout: () => void } {
  const resetAllAtoms = useResetAllAtoms();
  // The function stays the same between renders while `onCancel` does, so an inline `onCancel`
  // gives a new one at each render.
  const onPressLogout = useCallback(() => {
    const confirm = async () => {
      haptics.notification('success');
      resetAllAtoms();
      try {
        // Awaited so that `logOut` does not run while the deletion is under way.
        await resetWidgetKeychains();
      } catch (error) {
        // Continues despite the failure, because `logOut` deletes the stored tokens, too.
        logger.warn('Error removing the stored credentials', { error });
      }
      logOut();
    };
    void showAlert({
      title: 'Log Out',
      message: 'Are you sure you want to log out?',
      canClose: false,
      buttons: [
        { text: 'Log Out', variant: 'secondary', onPress: confirm },
        { text: 'Cancel', variant: 'primary', onPress: () => onCancel?.() },
      ],
    });
  }, [onCancel, resetAllAtoms]);
  return { onPressLogout };
}
