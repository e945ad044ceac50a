import type { ScreenLoaders } from '../screenTypes';

export const budget = {} satisfies ScreenLoaders;
