import { ContentRow } from '~/component-library';
import { BUILD_VARIABLES } from '~/config/buildVariables';

/**
 * The variables to show. A new variable stays hidden until it is added here, because it may be a
 * secret.
 */
const SHOWN = [
  'ENABLE_LOCAL_ANALYTICS',
  'ENABLE_SSO_SIGNUP',
  'ENVIRONMENT',
  'FACEBOOK_APP_ID',
  'GCM_SENDER_ID',
  'IGNORE_APP_REVIEW_LIMIT',
  'IOS_APP_ID',
  'SEGMENT_IO_WRITE_KEY',
  'SENTRY_DSN',
  'SINGULAR_API_KEY',
  'SINGULAR_API_SECRET',
  'SINGULAR_APP_UPDATE_LINK',
  'STRIPE_PUBLISHABLE_KEY',
  'TRELLIS_API_CLIENT_ID',
  'USE_MOCKS',
] as const;

/** The same for every secret, so that it does not reveal the length. */
const MASK = '••••••••';

function describe(name: (typeof SHOWN)[number]): string {
  const value = BUILD_VARIABLES[name];
  if (!value) return '(not set)';
  return /_(KEY|SECRET|DSN)$/.test(name) ? MASK : value;
}

export const EnvironmentVariables = () =>
  SHOWN.map((name) => <ContentRow key={name} border label={name} description={describe(name)} />);
