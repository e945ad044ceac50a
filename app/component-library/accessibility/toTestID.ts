/**
 * Derives the test id of a view from its accessibility label. For example, `Agree & Continue`
 * becomes `agree_continue`.
 */
export function toTestID(label: string | null | undefined): string | undefined {
  const id = (label ?? '')
    .replace(/[^\w-]/g, ' ')
    .trim()
    .toLowerCase()
    .replace(/ +/g, '_');
  return id || undefined;
}
