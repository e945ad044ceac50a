import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffectEvent, useLayoutEffect } from 'react';
import { HeaderButton_Deprecated } from '~/component-library';

/** The way out of a form whose other corner holds "Save". */
export function useCancelHeaderButton(
  setNavigationOptions: (options: NativeStackNavigationOptions) => void,
  onCancel: () => void,
): void {
  const show = useEffectEvent(() =>
    setNavigationOptions({
      headerLeft: () => <HeaderButton_Deprecated label="Cancel" onPress={onCancel} />,
    }),
  );
  useLayoutEffect(() => show(), []);
}
