import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import type { Allocation } from './allocations';
import { determineCohort } from './determineCohort';
import { experimentOverrides } from './experimentOverrides';

export interface ClientExperimentResult {
  /** The experiment, an underscore and the variant. */
  slug: string;
  variant: string;
  enabled: boolean;
}

export const toResult = (slug: string, variant: string): ClientExperimentResult => ({
  slug: `${slug}_${variant}`,
  variant,
  enabled: variant !== 'off',
});

/** Without an id of its own a device would change its variant at every start. */
const hasDeviceId = (): boolean =>
  Boolean(deviceInfo.uniqueId) && deviceInfo.uniqueId !== 'unknown';

export const createClientExperiment =
  (slug: string, allocation: Allocation) => (): ClientExperimentResult =>
    toResult(
      slug,
      hasDeviceId() ? (experimentOverrides[slug]?.() ?? determineCohort(slug, allocation)) : 'off',
    );
