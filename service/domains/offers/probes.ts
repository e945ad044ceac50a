import type { Probes } from '../../domain.ts';
import { PARTNERS_PATH } from '../../pages/partnerPage.ts';
import { ENERGY_PATH } from './energy.ts';

export default {
  addresses: () => ({
    [`${PARTNERS_PATH}/mortgage?loanpurpose=refinance`]: {},
    [`${ENERGY_PATH}?external_partner_id=user_sam`]: {},
  }),
  /** Requests the email that ends an enrollment, so the user must be enrolled first. */
  posts({ db }) {
    db.exec(`INSERT INTO user_settings VALUES ('user_payday', 'energy_partner', 'enrolled')`);
    return [[ENERGY_PATH, { external_partner_id: 'user_payday' }]];
  },
  values: { 'alerts.placement': 'mobileAlerts', 'alerts.includeTrellisExperiment': true },
} satisfies Probes;
