import { onDemand } from '~/component-library/icons/onDemand';

export const securityPictograms = {
  enableBiometrics: onDemand(() => require('../drawings/EnableBiometrics').EnableBiometrics),
  enableFaceId: onDemand(() => require('../drawings/EnableFaceId').EnableFaceId),
  enableTouchId: onDemand(() => require('../drawings/EnableTouchId').EnableTouchId),
  overdraftProtection: onDemand(
    () => require('../drawings/OverdraftProtection').OverdraftProtection,
  ),
  secureData: onDemand(() => require('../drawings/SecureData').SecureData),
  shield: onDemand(() => require('../drawings/Shield').Shield),
};
