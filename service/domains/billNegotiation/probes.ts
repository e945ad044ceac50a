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
  prepare({ db }) {
    db.exec(`UPDATE negotiation_tickets SET request = '{"uploads":[]}'
      WHERE id = (SELECT id FROM negotiation_tickets LIMIT 1)`);
  },
  notIds: ['mfaRequestId', 'SubmitBillMFAInput.challengeId'],
  values: {
    cutPercent: 40,
    billImages: [],
    'SubmitBillNegotiationInput.billData': {
      accountHolder: 'Samira Okafor',
      email: 'sam@example.com',
      phone: '6085550142',
      accountNumber: '20406080',
      address: { street: '12 Maple Street', city: 'Madison', state: 'WI', zip: '53703' },
    },
    protectionType: 'bill_negotiation',
    'SubmitBillCredentialsInput.credentials': { login: 'sam', password: 'anything' },
  },
} satisfies Probes;
