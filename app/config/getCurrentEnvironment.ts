/*
 * Reads the shared object at each call, so switches apply immediately.
 */
import { currentEnvironment } from './currentEnvironment';
import type { Environment } from './environments';

export const getCurrentEnvironment = (): Environment => currentEnvironment.name;
