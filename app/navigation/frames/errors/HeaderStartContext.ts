import { createContext } from 'react';

/** Tells whether the screen's header begins with a control, such as an arrow back. */
export const HeaderStartContext = createContext<() => boolean>(() => false);
