import { useCallback } from 'react';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

/**
 * Returns a function that opens the screen for a new category, in the navigation stack of the
 * calling screen.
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
