import { createContext } from 'react';

/** Whether a component further out already makes room for the on-screen keyboard. */
export const HasKeyboardRoomContext = createContext(false);
