import type { ScreenLoaders } from '../screenTypes';

export const debug = {} satisfies ScreenLoaders;
