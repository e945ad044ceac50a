import { useCallback } from 'react';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

/**
 * `handleCreateCategory` opens the screen for a new category, which is a modal if the calling
 * screen is one.
 */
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
