import type { ScreenLoaders } from '../screenTypes';

export const goals: ScreenLoaders = {};
