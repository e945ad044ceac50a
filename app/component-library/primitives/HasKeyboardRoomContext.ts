import { createContext } from 'react';

/** Whether an enclosing component already makes room for the on-screen keyboard. */
export const HasKeyboardRoomContext = createContext(false);
