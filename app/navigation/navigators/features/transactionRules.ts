import type { ScreenLoaders } from '../screenTypes';

export const transactionRules = {} satisfies ScreenLoaders;
