import type { ScreenLoaders } from '../screenTypes';

export const dashboard: ScreenLoaders = {};
