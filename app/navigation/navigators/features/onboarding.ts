import type { ScreenLoaders } from '../screenTypes';

export const onboarding = {} satisfies ScreenLoaders;
