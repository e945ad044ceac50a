import type { ScreenLoaders } from '../screenTypes';

export const recurring = {} satisfies ScreenLoaders;
