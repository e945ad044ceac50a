import { createContext } from 'react';

export type CardConfig = 'base' | 'clickable' | 'selectable';

/** The kind of the surrounding card. */
export const ConfigContext = createContext<CardConfig>('base');
