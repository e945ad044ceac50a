/*
 * Sets the header's left button once, when the form mounts.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffectEvent, useLayoutEffect } from 'react';
import { HeaderButton_Deprecated } from '~/component-library';

/** Adds "Cancel" to the left of a form's header, opposite "Save". */
export function useCancelHeaderButton(
  setNavigationOptions: (options: NativeStackNavigationOptions) => void,
  onCancel: () => void,
): void {
  const show = useEffectEvent(() =>
    setNavigationOptions({
      headerLeft: () => <HeaderButton_Deprecated label="Cancel" onPress={onCancel} />,
    }),
  );
  // A layout effect runs before the screen is painted, so the header does not first appear without
  // the button. Since it runs once, the button keeps the `onCancel` it got on mounting.
  useLayoutEffect(() => show(), []);
}
