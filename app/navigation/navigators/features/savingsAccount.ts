import type { ScreenLoaders } from '../screenTypes';

export const savingsAccount = {} satisfies ScreenLoaders;
