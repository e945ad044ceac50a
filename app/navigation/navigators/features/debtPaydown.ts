import type { ScreenLoaders } from '../screenTypes';

export const debtPaydown = {} satisfies ScreenLoaders;
