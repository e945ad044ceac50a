import type { ScreenLoaders } from '../screenTypes';

export const spending: ScreenLoaders = {};
