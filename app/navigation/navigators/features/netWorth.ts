import type { ScreenLoaders } from '../screenTypes';

export const netWorth = {} satisfies ScreenLoaders;
