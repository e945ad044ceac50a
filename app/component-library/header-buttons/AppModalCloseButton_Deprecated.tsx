/*
 * Renders the header button that closes a modal. A press starts the navigation without waiting for
 * it, then hides the keyboard, and calls `onClose` last, so `onClose` must not assume that the
 * modal is already gone.
 */
import { Keyboard } from 'react-native';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { returnToHome } from '~/navigation/helpers/returnToHome';
import type { Route } from '~/navigation/helpers/Route';
import { useModalEntry } from '~/navigation/helpers/useCloseModal';
import type { ColorName } from '../tokens/ColorName';
import { ScreenHeaderButton_Deprecated } from './ScreenHeaderButton_Deprecated';

interface Props {
  routeName: Route;
  onClose?: () => void;
  /** A text that replaces the icon. */
  label?: string;
  returnHomeOnClose?: boolean;
  dismissModal?: boolean;
  testID?: string;
  color?: ColorName;
}

export function AppModalCloseButton_Deprecated({
  routeName,
  onClose,
  label,
  returnHomeOnClose = false,
  dismissModal = true,
  testID,
  color,
}: Props) {
  // Hooks must run during rendering, so the key is read here and kept for the press. It is
  // undefined if there is no modal entry.
  const key = useModalEntry()?.key;
  const press = (): void => {
    // Going home takes precedence over `dismissModal`. If both are false, nothing navigates, and
    // `onClose` has to do it.
    if (returnHomeOnClose) void returnToHome();
    else if (dismissModal) void closeAppModal(routeName, key);
    Keyboard.dismiss();
    onClose?.();
  };
  return (
    <ScreenHeaderButton_Deprecated
      {...(label ? { label } : { icon: 'close' as const })}
      accessibilityLabel="Close Modal"
      accessibilityHint="Press to close the current modal"
      hitSlop={4}
      testID={testID}
      color={color}
      onPress={press}
    />
  );
}
