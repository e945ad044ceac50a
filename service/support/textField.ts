/**
 * Returns a field as text without outer spaces. Returns an empty text if the request contains
 * anything else under that name.
 */
export function textField(fields: Record<string, unknown>, name: string): string {
  const value = fields[name];
  return typeof value === 'string' ? value.trim() : '';
}
