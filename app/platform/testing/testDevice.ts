import type { EnrolledLevel, AuthenticationType } from '../localAuthentication/types';
import type { ContentCard } from '../messaging/types';
import type { PushPermission } from '../push/types';

export interface PlayedUpdate {
  kind: 'new' | 'rollback';
  id: string;
  group?: string;
  /** How far the device has got with it before the app starts. Otherwise a check finds it. */
  stage?: 'available' | 'downloaded';
}

/**
 * What the browser build pretends about the device it runs on. A browser test sets it before the
 * app loads, or changes it while the app runs:
 *
 *     window.testDevice = { biometrics: { level: 'biometricStrong', types: ['fingerprint'] } };
 */
export interface TestDevice {
  biometrics?: {
    level?: EnrolledLevel;
    types?: AuthenticationType[];
    /** The user's answer to the prompt. While it is "wait" the prompt stays open. */
    answer?: 'accept' | 'reject' | 'cancel' | 'wait';
  };
  push?: {
    /** What holds until the user has been asked. */
    permission?: PushPermission;
    /** What the user answers when asked. */
    answer?: PushPermission;
  };
  /** Set before the app loads, it makes the browser take updates. It may change later. */
  updates?: { published?: PlayedUpdate; download?: 'fail' };
  advertisingId?: string;
  carrier?: string;
  contentCards?: ContentCard[];
  /** Set before the app loads: what a build with these variables would do. */
  buildVariables?: {
    ENABLE_SSO_SIGNUP?: 'true' | 'false';
    ENVIRONMENT?: string;
    SINGULAR_API_SECRET?: string;
  };
  /** Set before the app loads: is handed what the tour of all screens steers the app by. */
  inspect?: (app: object) => void;
}

declare global {
  var testDevice: TestDevice | undefined;
}

export const getTestDevice = (): TestDevice => globalThis.testDevice ?? {};
