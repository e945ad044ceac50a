import { BASE_ADDRESSES, SERVICE_PATHS, type BaseAddress } from './baseAddresses';
import { getCurrentEnvironment } from './getCurrentEnvironment';

/**
 * The name under which the device stores the user's credentials. All environments share it, so that
 * the app can still read the credentials after a switch to another environment.
 */
const KEYCHAIN_KEY = process.env.EXPO_PUBLIC_KEYCHAIN_KEY ?? 'carvolin.velmor-money';

/** The computer that runs the Android emulator, as seen from inside the emulator. */
const EMULATOR_HOST = 'http://10.0.2.2:4000';

// React Native has no `location`, and a browser page from a local file has the origin "null". Both
// use the emulator's host.
function getDefaultOrigin(): string {
  const given = process.env.EXPO_PUBLIC_SERVICE_ORIGIN;
  if (given) return given.replace(/\/+$/, '');
  const origin = globalThis.location?.origin;
  return origin?.startsWith('http') ? origin : EMULATOR_HOST;
}

export type ConfigKey = BaseAddress | 'keychainKey';

/**
 * Returns a configuration value for the current environment. If the build defines no address, the
 * result is the default origin with the service's path, such as `/client-api`.
 */
export function getConfig(key: ConfigKey): string {
  if (key === 'keychainKey') return KEYCHAIN_KEY;
  // The variables for production, such as `EXPO_PUBLIC_BASE_URL`, also apply to environments that
  // have none of their own.
  const address = BASE_ADDRESSES[getCurrentEnvironment()][key] ?? BASE_ADDRESSES.production[key];
  return address?.replace(/\/+$/, '') ?? getDefaultOrigin() + SERVICE_PATHS[key];
}
