import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import type { Allocation } from './allocations';
import { determineCohort } from './determineCohort';
import { experimentOverrides } from './experimentOverrides';

export interface ClientExperimentResult {
  /** The experiment's name, an underscore and the variant. */
  slug: string;
  variant: string;
  enabled: boolean;
}

export const toResult = (slug: string, variant: string): ClientExperimentResult => ({
  slug: `${slug}_${variant}`,
  variant,
  enabled: variant !== 'off',
});

/**
 * Returns whether the device has an id of its own. All devices without one share the id `unknown`,
 * so they would all get the same variant.
 */
const hasDeviceId = (): boolean =>
  Boolean(deviceInfo.uniqueId) && deviceInfo.uniqueId !== 'unknown';

export const createClientExperiment =
  (slug: string, allocation: Allocation) => (): ClientExperimentResult =>
    toResult(
      slug,
      hasDeviceId() ? (experimentOverrides[slug]?.() ?? determineCohort(slug, allocation)) : 'off',
    );
