/**
 * Returns undefined if the manifest or its metadata is missing, or if the group is not a string.
 */
export function extractExpoUpdateGroup(manifest: object | null | undefined): string | undefined {
  const group = (manifest as { metadata?: { updateGroup?: unknown } } | null | undefined)?.metadata
    ?.updateGroup;
  return typeof group === 'string' ? group : undefined;
}
