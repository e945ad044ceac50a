import { createContext } from 'react';

/**
 * Returns whether the screen's header has a back or close button. If not, an error page shows its
 * own.
 */
export const HeaderExitContext = createContext<() => boolean>(() => false);
