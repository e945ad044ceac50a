import type { ScreenLoaders } from '../screenTypes';

export const cancellation: ScreenLoaders = {};
