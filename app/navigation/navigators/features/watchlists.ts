import type { ScreenLoaders } from '../screenTypes';

export const watchlists = {} satisfies ScreenLoaders;
