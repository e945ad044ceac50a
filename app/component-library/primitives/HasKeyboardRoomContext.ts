import { createContext } from 'react';

/** Whether something further out leaves room for the on-screen keyboard already. */
export const HasKeyboardRoomContext = createContext(false);
