import type { ScreenLoaders } from '../screenTypes';

export const recurring: ScreenLoaders = {};
