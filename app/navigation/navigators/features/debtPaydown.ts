import type { ScreenLoaders } from '../screenTypes';

export const debtPaydown: ScreenLoaders = {};
