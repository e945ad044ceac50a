import type { ScreenLoaders } from '../screenTypes';

export const creditReport: ScreenLoaders = {};
