/**
 * Treats the first word as the first name and the rest as the last name. Many users enter only one
 * word.
 */
export function getNames(fullName: string): { firstName: string; lastName?: string } {
  const [firstName = '', ...rest] = fullName.trim().split(/\s+/);
  return rest.length > 0 ? { firstName, lastName: rest.join(' ') } : { firstName };
}
