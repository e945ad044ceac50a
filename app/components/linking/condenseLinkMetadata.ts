import type { KitMetadata } from './linkTypes';

/** What analytics and logs may know of a session: nothing about the user's accounts. */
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
