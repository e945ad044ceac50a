import type { ScreenLoaders } from '../screenTypes';

export const bankFees = {} satisfies ScreenLoaders;
