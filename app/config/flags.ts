import { BUILD_VARIABLES } from './buildVariables';

const isOn = (value: string | undefined): boolean => value === 'true';

/** Turns every event service but real-user monitoring off. */
export const DISABLE_ANALYTICS = isOn(process.env.EXPO_PUBLIC_DISABLE_ANALYTICS);

/** Logs every analytics event. */
export const ANALYTICS_LOG_ENABLED = isOn(process.env.EXPO_PUBLIC_ANALYTICS_LOG_ENABLED);

export const DATADOG_ENABLED = process.env.EXPO_PUBLIC_DATADOG_ENABLED !== 'false';

/** Keeps the whole store between launches, for work on screens that are deep in a flow. */
export const PRESERVE_REDUX_STATE = isOn(process.env.EXPO_PUBLIC_PRESERVE_REDUX_STATE);

export const DISABLE_INTERSTITIALS = isOn(process.env.EXPO_PUBLIC_DISABLE_INTERSTITIALS);

export const ENABLE_SSO_SIGNUP = BUILD_VARIABLES.ENABLE_SSO_SIGNUP !== 'false';

export const IGNORE_APP_REVIEW_LIMIT = isOn(BUILD_VARIABLES.IGNORE_APP_REVIEW_LIMIT);
