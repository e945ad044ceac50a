import type { ScreenLoaders } from '../screenTypes';

export const settings = {} satisfies ScreenLoaders;
