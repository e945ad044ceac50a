import type { KitMetadata } from './linkTypes';

/**
 * Returns the data about a link that analytics and logs may contain. Leaves out the user's
 * accounts.
 */
export function condenseLinkMetadata(metadata: KitMetadata | undefined): Record<string, unknown> {
  if (!metadata) return {};
  const { institution, linkSessionId } = metadata;
  const session = {
    linkSessionId,
    institutionId: institution?.id ?? null,
    institutionName: institution?.name ?? null,
  };
  return 'accounts' in metadata
    ? session
    : { ...session, status: metadata.status, requestId: metadata.requestId };
}
