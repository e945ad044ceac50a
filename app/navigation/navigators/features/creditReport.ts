/*
 * Contributes no routes: the map is empty, but still type-checked.
 */
import type { ScreenLoaders } from '../screenTypes';

export const creditReport = {} satisfies ScreenLoaders;
