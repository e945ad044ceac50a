import type { ScreenLoaders } from '../screenTypes';

export const engagement: ScreenLoaders = {};
