import { createContext } from 'react';
import type { CardVariant } from './containerVariantConfig';

/** The variant of the surrounding card. */
export const VariantContext = createContext<CardVariant>('primary');
