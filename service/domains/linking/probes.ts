import type { Probes } from '../../domain.ts';
import { sealConsentToken } from './consentTokens.ts';
import { sealLinkToken } from './linkTokens.ts';

export default {
  notIds: ['issueId'],
  addresses({ db }) {
    const user = { userId: 'user_sam', personId: 'user_sam' };
    const token = sealLinkToken(db, {
      ...user,
      institutionId: null,
      masterAccountId: null,
      isDark: false,
    });
    const consent = sealConsentToken(db, {
      ...user,
      institutionId: 'institution_apple_card',
      isRepair: false,
      appOrigin: null,
    });
    return { [`/bank-link?token=${token}`]: {}, [`/sso/link?token=${consent}`]: {} };
  },
} satisfies Probes;
