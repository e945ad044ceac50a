import { useEffectEvent, useLayoutEffect } from 'react';
import { BackButton_Deprecated } from '~/component-library';
import type { SetNavigationOptions } from '~/components/header/useHeaderOptions';
import { useTitledHeader } from '~/components/header/useTitledHeader';

/**
 * Gives the tag editor a header with a title and a back arrow, but without a modal's usual close
 * button.
 */
export function useTagEditorHeader(
  setNavigationOptions: SetNavigationOptions,
  title: string,
  onClose: () => void,
): void {
  useTitledHeader(setNavigationOptions, title);
  const setOptions = useEffectEvent(setNavigationOptions);
  const close = useEffectEvent(onClose);
  useLayoutEffect(
    () =>
      setOptions({
        headerLeft: () => <BackButton_Deprecated onPress={() => close()} />,
        headerRight: () => null,
      }),
    [],
  );
}
