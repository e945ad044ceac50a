/** The test id that UI automation finds a view by, derived from what is spoken for it. */
export function toTestID(label: string | null | undefined): string | undefined {
  const id = (label ?? '')
    .replace(/[^\w-]/g, ' ')
    .trim()
    .toLowerCase()
    .replace(/ +/g, '_');
  return id || undefined;
}
