import type { Probes } from '../../domain.ts';
import { PARTNERS_PATH } from '../../pages/partnerPage.ts';

export default {
  addresses: () => ({ [`${PARTNERS_PATH}/mortgage?loanpurpose=refinance`]: {} }),
  values: { 'alerts.placement': 'mobileAlerts', 'alerts.includeTrellisExperiment': true },
} satisfies Probes;
