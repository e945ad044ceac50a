import { createContext } from 'react';

/** Whether a field is in an `InputGroup`, where its width is a share of the group's width. */
export const InputGroupContext = createContext(false);
