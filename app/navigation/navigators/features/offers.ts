import type { ScreenLoaders } from '../screenTypes';

export const offers: ScreenLoaders = {};
