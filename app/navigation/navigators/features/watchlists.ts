import type { ScreenLoaders } from '../screenTypes';

export const watchlists: ScreenLoaders = {};
