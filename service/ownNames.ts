import { hostname, networkInterfaces } from 'node:os';

/** The address at which an app in the Android emulator reaches this machine. */
export const EMULATOR_NAME = '10.0.2.2';

export const LOCAL_NAMES = ['localhost', '127.0.0.1', '[::1]', EMULATOR_NAME];

/** Returns the addresses and names at which other machines can reach this one. */
export function networkNames(interfaces = networkInterfaces()): string[] {
  const addresses = Object.values(interfaces)
    .flatMap((entries) => entries ?? [])
    .filter(({ internal }) => !internal)
    // Puts IPv4 addresses first, because other devices cannot open the link-local IPv6 addresses
    // that Macs list first.
    .toSorted((one, other) => one.family.localeCompare(other.family))
    .map(({ family, address }) => (family === 'IPv6' ? `[${address}]` : address));
  const name = hostname().toLowerCase();
  return [...addresses, name, `${name}.local`];
}

/** Whether `names` contains `host`, which may end in a port, as in `localhost:4000`. */
export function isOneOf(names: string[], host = ''): boolean {
  return names.includes(host.toLowerCase().replace(/:\d+$/, ''));
}
