import { createContext } from 'react';

export type CardConfig = 'base' | 'clickable' | 'selectable';

/** The kind of card that the parts stand on. */
export const ConfigContext = createContext<CardConfig>('base');
