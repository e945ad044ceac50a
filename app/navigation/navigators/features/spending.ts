import type { ScreenLoaders } from '../screenTypes';

export const spending = {} satisfies ScreenLoaders;
