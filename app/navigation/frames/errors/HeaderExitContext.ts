import { createContext } from 'react';

/**
 * A function that returns whether the screen's header has a back or close button. If not, an error
 * page adds a back button.
 */
export const HeaderExitContext = createContext<() => boolean>(() => false);
