import { NavigationRouteContext } from '@react-navigation/native';
import { createContext, use, useCallback } from 'react';
import { closeAppModal } from './closeAppModal';
import type { Route } from './Route';

interface Entry {
  name: string;
  key: string;
}

/**
 * The modal that contains the current screen, even if that screen is in a stack inside the modal.
 */
export const ModalContext = createContext<Entry | undefined>(undefined);

/**
 * Returns the modal that contains the caller. The modal's header is outside `ModalContext`, so the
 * header uses the current route, which is the modal itself.
 */
export const useModalEntry = (): Entry | undefined =>
  use(ModalContext) ?? use(NavigationRouteContext);

/**
 * Returns a function that closes the modal to which the current screen belongs. A late response or
 * a second press never closes a newer modal of the same route.
 */
export function useCloseModal(): () => Promise<void> {
  const { name, key } = useModalEntry() ?? {};
  return useCallback(async () => {
    if (name) await closeAppModal(name as Route, key);
  }, [name, key]);
}
