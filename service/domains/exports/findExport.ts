import type { DatabaseSync } from 'node:sqlite';
import { digest } from '../../auth/secrets.ts';

/**
 * Returns the file behind an export link. The database contains only a hash of the link’s token,
 * because the link alone gives access to the file.
 */
export const findExport = (db: DatabaseSync, token: string, now = Date.now()) =>
  db
    .prepare('SELECT content FROM transaction_exports WHERE token_digest = ? AND expires_at > ?')
    .get(digest(token), now)?.['content'] as string | undefined;
