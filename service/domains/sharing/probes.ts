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
  /**
   * Sends an invitation. The tests find its link in the email, so this function returns no
   * addresses.
   */
  addresses(context) {
    invite(contextFor(context, 'user_payday'), { name: 'Robin', email: 'robin@example.com' });
    return {};
  },
  values: {
    'InviteToOrganizationInput.email': 'pat@example.com',
  },
} satisfies Probes;
