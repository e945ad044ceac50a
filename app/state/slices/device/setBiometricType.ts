/*
 * Stores the device's biometric type, or null to clear it.
 */
import { createBoundAction } from '~/api/createBoundAction';

export const setBiometricType = createBoundAction<string | null>('device/SET_BIOMETRIC_TYPE');
