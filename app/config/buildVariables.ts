import { getTestDevice } from '~/platform/testing/testDevice';

/**
 * Settings that are passed to a build. Each `process.env.NAME` is written out in full, because the
 * bundler cannot replace a computed name with its value.
 */
export const BUILD_VARIABLES = {
  AGENT_MESSAGING_ADDRESS: process.env.EXPO_PUBLIC_AGENT_MESSAGING_ADDRESS,
  ENABLE_LOCAL_ANALYTICS: process.env.EXPO_PUBLIC_ENABLE_LOCAL_ANALYTICS,
  ENABLE_SSO_SIGNUP: process.env.EXPO_PUBLIC_ENABLE_SSO_SIGNUP,
  ENVIRONMENT: process.env.EXPO_PUBLIC_ENVIRONMENT,
  FACEBOOK_APP_ID: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID,
  GCM_SENDER_ID: process.env.EXPO_PUBLIC_GCM_SENDER_ID,
  IGNORE_APP_REVIEW_LIMIT: process.env.EXPO_PUBLIC_IGNORE_APP_REVIEW_LIMIT,
  IOS_APP_ID: process.env.EXPO_PUBLIC_IOS_APP_ID,
  OTA_METADATA_URL: process.env.EXPO_PUBLIC_OTA_METADATA_URL,
  SEGMENT_IO_WRITE_KEY: process.env.EXPO_PUBLIC_SEGMENT_IO_WRITE_KEY,
  SENTRY_DSN: process.env.EXPO_PUBLIC_SENTRY_DSN,
  SINGULAR_API_KEY: process.env.EXPO_PUBLIC_SINGULAR_API_KEY,
  SINGULAR_API_SECRET: process.env.EXPO_PUBLIC_SINGULAR_API_SECRET,
  SINGULAR_APP_UPDATE_LINK: process.env.EXPO_PUBLIC_SINGULAR_APP_UPDATE_LINK,
  STRIPE_PUBLISHABLE_KEY: process.env.EXPO_PUBLIC_STRIPE_PUBLISHABLE_KEY,
  TRELLIS_API_CLIENT_ID: process.env.EXPO_PUBLIC_TRELLIS_API_CLIENT_ID,
  USE_MOCKS: process.env.EXPO_PUBLIC_USE_MOCKS,
  VGS_ROUTE_ID: process.env.EXPO_PUBLIC_VGS_ROUTE_ID,
  VGS_VAULT_ID: process.env.EXPO_PUBLIC_VGS_VAULT_ID,
  // Lets browser tests replace some of the variables above at run time, because a separate build
  // for each test would take minutes.
  ...getTestDevice().buildVariables,
} as const satisfies Record<string, string | undefined>;
