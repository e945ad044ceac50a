import type { ScreenLoaders } from '../screenTypes';

export const engagement = {} satisfies ScreenLoaders;
