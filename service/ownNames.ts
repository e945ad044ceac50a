import { hostname, networkInterfaces } from 'node:os';

/** This machine as the Android emulator sees it. */
export const EMULATOR_NAME = '10.0.2.2';

export const LOCAL_NAMES = ['localhost', '127.0.0.1', '[::1]', EMULATOR_NAME];

/** The names under which other machines reach this one. */
export function networkNames(interfaces = networkInterfaces()): string[] {
  const addresses = Object.values(interfaces)
    .flatMap((entries) => entries ?? [])
    .filter(({ internal }) => !internal)
    // Other devices open no IPv6 address that holds on one cable only, and Macs name those first.
    .toSorted((one, other) => one.family.localeCompare(other.family))
    .map(({ family, address }) => (family === 'IPv6' ? `[${address}]` : address));
  const name = hostname().toLowerCase();
  return [...addresses, name, `${name}.local`];
}

/** Whether a Host header, or an origin without its scheme, is one of the names, on any port. */
export function isOneOf(names: string[], host = ''): boolean {
  return names.includes(host.toLowerCase().replace(/:\d+$/, ''));
}
