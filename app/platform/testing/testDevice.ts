import type { EnrolledLevel, AuthenticationType } from '../localAuthentication/types';
import type { ContentCard } from '../messaging/types';
import type { PushPermission } from '../push/types';

export interface SimulatedUpdate {
  kind: 'new' | 'rollback';
  id: string;
  group?: string;
  /**
   * Set this if the app has already found or downloaded the update when it starts. Otherwise, the
   * app finds the update at its next check.
   */
  stage?: 'available' | 'downloaded';
}

/**
 * The device that the browser build simulates. A browser test sets it before the app loads, or
 * changes it while the app runs:
 *
 *     window.testDevice = { biometrics: { level: 'biometricStrong', types: ['fingerprint'] } };
 */
export interface TestDevice {
  biometrics?: {
    level?: EnrolledLevel;
    types?: AuthenticationType[];
    /** The user's answer to the prompt. While it is "wait", the prompt stays open. */
    answer?: 'accept' | 'reject' | 'cancel' | 'wait';
  };
  push?: {
    /** The permission for notifications before the app asks the user. */
    permission?: PushPermission;
    /** The user's answer when the app asks for permission. */
    answer?: PushPermission;
  };
  /**
   * Makes the app support updates. Set this before the app loads, at least to `{}`. A test can
   * still publish an update later.
   */
  updates?: { published?: SimulatedUpdate; download?: 'fail' };
  advertisingId?: string;
  carrier?: string;
  contentCards?: ContentCard[];
  /** Makes the app behave like a build with these variables. Set them before the app loads. */
  buildVariables?: {
    ENABLE_SSO_SIGNUP?: 'true' | 'false';
    ENVIRONMENT?: string;
    SINGULAR_API_SECRET?: string;
  };
  /**
   * Called at startup with parts of the app, such as its navigators. The tests in `e2e/tour` use
   * them to open every screen. Set this function before the app loads.
   */
  inspect?: (app: object) => void;
}

declare global {
  var testDevice: TestDevice | undefined;
}

export const getTestDevice = (): TestDevice => globalThis.testDevice ?? {};
