export type EnrolledLevel = 'none' | 'secret' | 'biometricWeak' | 'biometricStrong' | 'unknown';

export type AuthenticationType = 'fingerprint' | 'facialRecognition' | 'iris' | 'unknown';

export interface AuthenticationOptions {
  promptMessage: string;
  /** Whether the device's PIN, pattern or password may stand in. Default: yes. */
  allowDeviceCredential?: boolean;
  /** Whether a passive biometric, such as a face, needs a confirming press. Default: no. */
  requireConfirmation?: boolean;
}

export type AuthenticationResult =
  { success: true } | { success: false; error: string; warning?: string };

export interface LocalAuthentication {
  getEnrolledLevel: () => Promise<EnrolledLevel>;
  getSupportedTypes: () => Promise<AuthenticationType[]>;
  authenticate: (options: AuthenticationOptions) => Promise<AuthenticationResult>;
}
