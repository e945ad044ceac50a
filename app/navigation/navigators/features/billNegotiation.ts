import type { ScreenLoaders } from '../screenTypes';

export const billNegotiation = {} satisfies ScreenLoaders;
