/*
 * Detects the framework version, JS engine and renderer from globals that the runtime may or may
 * not define. The fields are therefore optional, and an undetected version is returned as
 * `undefined`.
 */
import { Platform } from 'react-native';

interface Runtime {
  HermesInternal?: { getRuntimeProperties?: () => Record<string, string | undefined> };
  _v8runtime?: unknown;
  nativeFabricUIManager?: unknown;
  RN$Bridgeless?: boolean;
}

const runtime = globalThis as Runtime;

const getHermesRelease = () =>
  runtime.HermesInternal?.getRuntimeProperties?.()['OSS Release Version'];

export function getFrameworkVersion(): string | undefined {
  // Uses `Partial`, because `constants` is missing in browsers.
  const version = (Platform as Partial<typeof Platform>).constants?.reactNativeVersion;
  // Falls back to the Hermes release name: "for RN 1.2.3" gives "1.2.3", and a name of another
  // form gives `undefined`.
  if (!version) return /^for RN (.+)$/.exec(getHermesRelease() ?? '')?.[1];
  const { major, minor, patch, prerelease } = version;
  return `${major}.${minor}.${patch}${prerelease ? `-${prerelease}` : ''}`;
}

export function getEngineVersion(): string | undefined {
  // `trim` removes the trailing space if the release is not known.
  if (runtime.HermesInternal) return `Hermes ${getHermesRelease() ?? ''}`.trim();
  return runtime._v8runtime ? 'V8' : undefined;
}

export const getRenderer = (): string => (runtime.nativeFabricUIManager ? 'Fabric' : 'non-Fabric');

export const isBridgeless = (): boolean => runtime.RN$Bridgeless === true;
