import { NavigationRouteContext } from '@react-navigation/native';
import { createContext, use, useCallback } from 'react';
import { closeAppModal } from './closeAppModal';
import type { Route } from './Route';

interface Entry {
  name: string;
  key: string;
}

/** The entry of the app-modal stack that a screen lies in, however deep in that modal's own stacks. */
export const ModalContext = createContext<Entry | undefined>(undefined);

/** A page's own header lies beside the page: there the nearest route is the page's. */
export const useModalEntry = (): Entry | undefined =>
  use(ModalContext) ?? use(NavigationRouteContext);

/**
 * The way out for whatever a modal shows. It closes this very entry: a late answer or a second press
 * leaves alone what the user has opened of the same name.
 */
export function useCloseModal(): () => Promise<void> {
  const { name, key } = useModalEntry() ?? {};
  return useCallback(async () => {
    if (name) await closeAppModal(name as Route, key);
  }, [name, key]);
}
