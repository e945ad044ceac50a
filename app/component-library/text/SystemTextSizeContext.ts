import { createContext } from 'react';

/**
 * The system's text size, for texts to follow. After a change Android opens the app's window anew,
 * and tells the new size only when the first texts have been drawn.
 */
export const SystemTextSizeContext = createContext(1);
