import type { Probes } from '../../domain.ts';

export default {
  values: { 'InviteToOrganizationInput.email': 'pat@example.com' },
} satisfies Probes;
