import type { ScreenLoaders } from '../screenTypes';

export const budgetWorkflow = {} satisfies ScreenLoaders;
