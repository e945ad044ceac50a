import type { ScreenLoaders } from '../screenTypes';

export const accounts: ScreenLoaders = {};
