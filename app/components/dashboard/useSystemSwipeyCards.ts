/*
 * Returns the module's own list, so the array is the same on each render.
 */
import type { SystemSwipeyCard } from './cardTypes';
import { systemSwipeyCards } from './systemSwipeyCards';

export const useSystemSwipeyCards = (): SystemSwipeyCard[] => systemSwipeyCards;
