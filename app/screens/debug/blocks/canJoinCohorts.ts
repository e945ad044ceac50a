/*
 * Allows joining cohorts only in the development and staging environments.
 */
import { getCurrentEnvironment } from '~/config/getCurrentEnvironment';

export const canJoinCohorts = (): boolean =>
  ['development', 'staging'].includes(getCurrentEnvironment());
