import type { DatabaseSync } from 'node:sqlite';
import { digest } from '../../auth/secrets.ts';

/** The link is the only key to the file, so just its digest is kept. */
export const findExport = (db: DatabaseSync, token: string, now = Date.now()) =>
  db
    .prepare('SELECT content FROM transaction_exports WHERE token_digest = ? AND expires_at > ?')
    .get(digest(token), now)?.['content'] as string | undefined;
