/*
 * Holds the Android pictograms for sign-in methods and protection. They are plain drawings:
 * `enableFaceId`, for example, leads to a component and switches nothing on.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

export const securityPictograms = {
  enableBiometrics: drawOnDemand(() => require('../drawings/EnableBiometrics').EnableBiometrics),
  enableFaceId: drawOnDemand(() => require('../drawings/EnableFaceId').EnableFaceId),
  enableTouchId: drawOnDemand(() => require('../drawings/EnableTouchId').EnableTouchId),
  overdraftProtection: drawOnDemand(
    () => require('../drawings/OverdraftProtection').OverdraftProtection,
  ),
  secureData: drawOnDemand(() => require('../drawings/SecureData').SecureData),
  shield: drawOnDemand(() => require('../drawings/Shield').Shield),
};
