import { useCallback } from 'react';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

/** Opens the screen that makes a category, on the stack that its caller stands on. */
export function useHandleCreateCategory({ fromModal }: { fromModal: boolean }) {
  const handleCreateCategory = useCallback(
    (proposedLabel?: string): void => {
      const params = proposedLabel ? { proposedLabel } : undefined;
      void (fromModal
        ? openModal(Route.AppModal_SettingsNewCategory, params)
        : navigateHomeStack(Route.HomeStack_SettingsNewCategory, params));
    },
    [fromModal],
  );
  return { handleCreateCategory };
}
