/*
 * Decides whether the current device may join an experiment, from either a function or an object
 * whose conditions must all hold.
 */
import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import type { DeviceClass } from '~/platform/deviceInfo/types';

type Check = () => boolean | Promise<boolean>;

export interface EligibilityConditions {
  platform?: string | string[];
  deviceClass?: DeviceClass | DeviceClass[];
  checkEligibility?: Check;
}

/** Defines which devices may take part in an experiment. */
export type Eligibility = Check | EligibilityConditions;

/**
 * An omitted condition matches every device, while an empty list matches none.
 */
const names = (wanted: string | string[] | undefined, actual: string): boolean =>
  wanted === undefined || [wanted].flat().includes(actual);

export async function isEligible(eligibility: Eligibility): Promise<boolean> {
  if (typeof eligibility === 'function') return eligibility();
  const { platform, deviceClass, checkEligibility } = eligibility;
  // The custom check comes first, so it runs even on a device whose platform or class doesn't
  // match.
  if (checkEligibility && !(await checkEligibility())) return false;
  return names(platform, deviceInfo.platform) && names(deviceClass, deviceInfo.deviceClass);
}
