import { BUILD_VARIABLES } from './buildVariables';

const isOn = (value: string | undefined): boolean => value === 'true';

/** Turns off all analytics services except Datadog, which has its own flag, `DATADOG_ENABLED`. */
export const DISABLE_ANALYTICS = isOn(process.env.EXPO_PUBLIC_DISABLE_ANALYTICS);

export const ANALYTICS_LOG_ENABLED = isOn(process.env.EXPO_PUBLIC_ANALYTICS_LOG_ENABLED);

export const DATADOG_ENABLED = process.env.EXPO_PUBLIC_DATADOG_ENABLED !== 'false';

/**
 * Keeps nearly all Redux state when the app restarts. This helps developers who work on a screen
 * that takes many steps to reach.
 */
export const PRESERVE_REDUX_STATE = isOn(process.env.EXPO_PUBLIC_PRESERVE_REDUX_STATE);

export const DISABLE_INTERSTITIALS = isOn(process.env.EXPO_PUBLIC_DISABLE_INTERSTITIALS);

export const ENABLE_SSO_SIGNUP = BUILD_VARIABLES.ENABLE_SSO_SIGNUP !== 'false';

export const IGNORE_APP_REVIEW_LIMIT = isOn(BUILD_VARIABLES.IGNORE_APP_REVIEW_LIMIT);
