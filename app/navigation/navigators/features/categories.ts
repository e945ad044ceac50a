import type { ScreenLoaders } from '../screenTypes';

export const categories: ScreenLoaders = {};
