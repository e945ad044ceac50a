/**
 * Splits a full name into its first word and the rest. There is no last name if the user entered
 * only one word.
 */
export function getNames(fullName: string): { firstName: string; lastName?: string } {
  const [firstName = '', ...rest] = fullName.trim().split(/\s+/);
  return rest.length > 0 ? { firstName, lastName: rest.join(' ') } : { firstName };
}
