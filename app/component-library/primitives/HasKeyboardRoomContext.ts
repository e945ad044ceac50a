import { createContext } from 'react';

/**
 * Whether an enclosing component already makes room for the on-screen keyboard. If so, the
 * components inside it add no more room.
 */
export const HasKeyboardRoomContext = createContext(false);
