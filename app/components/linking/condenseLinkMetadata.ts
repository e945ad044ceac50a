import type { KitMetadata } from './linkTypes';

/**
 * Prepares the metadata of a bank's sign-in window for analytics and logs, which must not contain
 * the user's accounts.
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
