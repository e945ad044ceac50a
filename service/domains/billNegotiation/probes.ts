import type { Probes } from '../../domain.ts';

export default {
  ids: {
    bill: {
      sql: `SELECT 'subscription_' || id FROM subscriptions WHERE user_id = ? AND service_id = 'service_xfinity'`,
      names: [
        'SubmitBillNegotiationInput.nodeId',
        'SubmitBillCredentialsInput.nodeId',
        'ToggleProtectionInput.nodeId',
      ],
    },
  },
  notIds: ['mfaRequestId', 'challengeId'],
  values: {
    cutPercent: 40,
    billImages: [],
    protectionType: 'bill_negotiation',
    'SubmitBillCredentialsInput.credentials': { login: 'sam', password: 'anything' },
  },
} satisfies Probes;
