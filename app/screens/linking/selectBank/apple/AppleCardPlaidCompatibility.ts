export type IncompatibilityReason =
  'not_in_experiment_cohort' | 'unsupported_device' | 'unsupported_version';

/** Whether this device can link an Apple Card directly, and if not, why. */
export interface AppleCardPlaidCompatibility {
  compatible: boolean;
  reason?: IncompatibilityReason;
  /** Whether the user is told the reason. */
  alert?: boolean;
}
