import type { ScreenLoaders } from '../screenTypes';

export const billNegotiation: ScreenLoaders = {};
