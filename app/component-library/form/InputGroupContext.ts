import { createContext } from 'react';

/** Whether a field stands in a row with others, where it has no width of its own. */
export const InputGroupContext = createContext(false);
