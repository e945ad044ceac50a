import { createContext } from 'react';
import type { CardVariant } from './containerVariantConfig';

/** The variant of the card that the parts stand on. */
export const VariantContext = createContext<CardVariant>('primary');
