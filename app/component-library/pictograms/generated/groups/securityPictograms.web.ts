/*
 * Holds the browser versions of the pictograms for sign-in methods and protection. The names match
 * those on Android, so shared code can ask for one without knowing that the drawing is imported
 * asynchronously here.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

export const securityPictograms = {
  enableBiometrics: drawOnDemand(
    async () => (await import('../drawings/EnableBiometrics')).EnableBiometrics,
  ),
  enableFaceId: drawOnDemand(async () => (await import('../drawings/EnableFaceId')).EnableFaceId),
  enableTouchId: drawOnDemand(
    async () => (await import('../drawings/EnableTouchId')).EnableTouchId,
  ),
  overdraftProtection: drawOnDemand(
    async () => (await import('../drawings/OverdraftProtection')).OverdraftProtection,
  ),
  secureData: drawOnDemand(async () => (await import('../drawings/SecureData')).SecureData),
  shield: drawOnDemand(async () => (await import('../drawings/Shield')).Shield),
};
