import { contextFor } from '../../context.ts';
import type { Probes } from '../../domain.ts';
import { accept, invite, sharingOf } from './sharing.ts';

export default {
  prepare(context) {
    const owner = contextFor(context, 'user_limits');
    invite(owner, { name: 'Terry', email: 'tester@example.com' });
    accept(owner, sharingOf(context.db, 'user_limits')!, 'user_tester');
    invite(contextFor(context, 'user_banks'), { name: 'Kim', email: 'kim@example.com' });
  },
  /** Sends an invitation. Returns no address, because the tests also open all links in mails. */
  addresses(context) {
    invite(contextFor(context, 'user_payday'), { name: 'Robin', email: 'robin@example.com' });
    return {};
  },
  values: {
    'InviteToOrganizationInput.email': 'pat@example.com',
  },
} satisfies Probes;
