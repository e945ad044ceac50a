import type { ScreenLoaders } from '../screenTypes';

export const transactions: ScreenLoaders = {};
