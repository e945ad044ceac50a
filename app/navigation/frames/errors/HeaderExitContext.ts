import { createContext } from 'react';

/** Tells whether the screen's header has a control that leads out: an arrow back, or a cross. */
export const HeaderExitContext = createContext<() => boolean>(() => false);
