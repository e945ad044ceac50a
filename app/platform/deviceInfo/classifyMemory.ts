import type { DeviceClass } from './types';

const GIGABYTE = 1024 ** 3;

// The limits are below 4 and 6 GB, because phones report slightly less memory than advertised.
export function classifyMemory(bytes: number | null): DeviceClass {
  if (bytes === null || bytes < 3.5 * GIGABYTE) return 'low';
  return bytes < 5.5 * GIGABYTE ? 'medium' : 'high';
}
