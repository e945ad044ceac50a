/*
 * Contributes no routes; the empty map still satisfies the ScreenLoaders type.
 */
import type { ScreenLoaders } from '../screenTypes';

export const financialEducation = {} satisfies ScreenLoaders;
