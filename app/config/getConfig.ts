import { BASE_ADDRESSES, SERVICE_PATHS, type BaseAddress } from './baseAddresses';
import { getCurrentEnvironment } from './getCurrentEnvironment';

/** One entry for every environment: credentials must stay readable after a switch. */
const KEYCHAIN_KEY = process.env.EXPO_PUBLIC_KEYCHAIN_KEY ?? 'carvolin.velmor-money';

/** The computer that runs the Android emulator, as the emulator sees it. */
const EMULATOR_HOST = 'http://10.0.2.2:4000';

// React Native has no location; a browser served from a file has the origin "null".
function getDefaultOrigin(): string {
  const given = process.env.EXPO_PUBLIC_SERVICE_ORIGIN;
  if (given) return given.replace(/\/+$/, '');
  const origin = globalThis.location?.origin;
  return origin?.startsWith('http') ? origin : EMULATOR_HOST;
}

export type ConfigKey = BaseAddress | 'keychainKey';

/**
 * A configuration value of the current environment. An address that the build was not given lies
 * on the origin that serves the app.
 */
export function getConfig(key: ConfigKey): string {
  if (key === 'keychainKey') return KEYCHAIN_KEY;
  // A build names its own addresses without a prefix, whatever its environment is called.
  const address = BASE_ADDRESSES[getCurrentEnvironment()][key] ?? BASE_ADDRESSES.production[key];
  return address?.replace(/\/+$/, '') ?? getDefaultOrigin() + SERVICE_PATHS[key];
}
