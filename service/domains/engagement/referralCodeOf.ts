import { createHash } from 'node:crypto';
import { requirePerson, type ServiceContext } from '../../context.ts';

/** Made of the user's id, which never changes: links that were sent out stay good. */
export const referralCodeOf = (context: ServiceContext): string =>
  createHash('sha256')
    .update(`referral:${requirePerson(context)}`)
    .digest('hex')
    .slice(0, 12);
