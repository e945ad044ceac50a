import { digest } from '../../auth/secrets.ts';
import type { Probes } from '../../domain.ts';
import { PARTNERS_PATH } from '../../pages/partnerPage.ts';
import { ENERGY_PATH } from './energy.ts';

export default {
  addresses({ db }) {
    db.prepare(`INSERT INTO energy_links VALUES ('user_payday', ?, 0, ?)`).run(
      digest('end'),
      Date.now(),
    );
    return {
      [`${PARTNERS_PATH}/mortgage?loanpurpose=refinance`]: {},
      [`${ENERGY_PATH}?external_partner_id=user_sam`]: {},
      [`${ENERGY_PATH}/confirm?token=end`]: {},
    };
  },
  values: { 'alerts.placement': 'mobileAlerts', 'alerts.includeTrellisExperiment': true },
} satisfies Probes;
