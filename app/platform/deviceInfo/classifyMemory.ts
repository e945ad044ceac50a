import type { DeviceClass } from './types';

const GIGABYTE = 1024 ** 3;

// Phones report a little less than what is printed on their box.
export function classifyMemory(bytes: number | null): DeviceClass {
  if (bytes === null || bytes < 3.5 * GIGABYTE) return 'low';
  return bytes < 5.5 * GIGABYTE ? 'medium' : 'high';
}
