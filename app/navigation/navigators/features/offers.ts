import type { ScreenLoaders } from '../screenTypes';

export const offers = {} satisfies ScreenLoaders;
