/*
 * Checks a chosen place against the service by name, ignoring case, and returns either a message
 * or null for a match.
 */
import type { AddressValue } from '~/components/address/AddressValue';

export function findPlaceProblem(
  { street, placeName }: AddressValue,
  serviceName: string,
): string | null {
  if (!street) return 'Location Required';
  if (placeName?.toLowerCase() === serviceName.toLowerCase()) return null;
  return `Location must be ${/^[aeiou]/i.test(serviceName) ? 'an' : 'a'} ${serviceName}`;
}
