import { onDemand } from '~/component-library/icons/onDemand';

export const securityPictograms = {
  enableBiometrics: onDemand(
    async () => (await import('../drawings/EnableBiometrics')).EnableBiometrics,
  ),
  enableFaceId: onDemand(async () => (await import('../drawings/EnableFaceId')).EnableFaceId),
  enableTouchId: onDemand(async () => (await import('../drawings/EnableTouchId')).EnableTouchId),
  overdraftProtection: onDemand(
    async () => (await import('../drawings/OverdraftProtection')).OverdraftProtection,
  ),
  secureData: onDemand(async () => (await import('../drawings/SecureData')).SecureData),
  shield: onDemand(async () => (await import('../drawings/Shield')).Shield),
};
