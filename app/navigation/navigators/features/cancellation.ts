import type { ScreenLoaders } from '../screenTypes';

export const cancellation = {} satisfies ScreenLoaders;
