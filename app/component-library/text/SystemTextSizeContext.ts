import { createContext } from 'react';

/** The system's text size. Texts read it, so that they render again when the user changes it. */
export const SystemTextSizeContext = createContext(1);
