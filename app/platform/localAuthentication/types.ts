export type EnrolledLevel = 'none' | 'secret' | 'biometricWeak' | 'biometricStrong' | 'unknown';

export type AuthenticationType = 'fingerprint' | 'facialRecognition' | 'iris' | 'unknown';

export interface AuthenticationOptions {
  promptMessage: string;
  /**
   * Whether the user may enter the device's PIN, pattern or password instead of using a biometric.
   * Defaults to true.
   */
  allowDeviceCredential?: boolean;
  /**
   * Whether the user must confirm a passive biometric, such as their face, with a press. Defaults
   * to false.
   */
  requireConfirmation?: boolean;
}

export type AuthenticationResult =
  { success: true } | { success: false; error: string; warning?: string };

export interface LocalAuthentication {
  getEnrolledLevel: () => Promise<EnrolledLevel>;
  getSupportedTypes: () => Promise<AuthenticationType[]>;
  authenticate: (options: AuthenticationOptions) => Promise<AuthenticationResult>;
}
