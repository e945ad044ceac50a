import type { ScreenLoaders } from '../screenTypes';

export const tags = {} satisfies ScreenLoaders;
