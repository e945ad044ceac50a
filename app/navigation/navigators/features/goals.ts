import type { ScreenLoaders } from '../screenTypes';

export const goals = {} satisfies ScreenLoaders;
