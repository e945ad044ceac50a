/*
 * Asks with Android's native alert and resolves with the user's choice.
 */
import { Alert } from 'react-native';
import type { ShowKitDialog } from './types';

export const showKitDialog: ShowKitDialog = ({ title, message, confirmLabel, cancelLabel }) =>
  new Promise((resolve) => {
    const confirm = { text: confirmLabel, onPress: () => resolve(true) };
    const cancel = { text: cancelLabel, onPress: () => resolve(false) };
    Alert.alert(title, message, cancelLabel ? [cancel, confirm] : [confirm], {
      cancelable: true,
      // Runs if the user closes the alert without a button. Otherwise the promise would stay
      // pending.
      onDismiss: () => resolve(false),
    });
  });
