import type { Probes } from '../../domain.ts';

export default {
  ids: {
    // The second column makes the tests in `service/record` try an employer, too. They use one id
    // for each value of this column.
    service: {
      sql: "SELECT id, type = 'employer' FROM services",
      names: ['globalId', 'serviceIdIs'],
    },
    serviceNumber: {
      sql: 'SELECT rowid FROM services',
      names: [
        'UpdateSubscriptionInput.service_id',
        'AddManualSubscriptionInput.service_id',
        'AddTrialInput.service_id',
        'EditTrialInput.service_id',
      ],
    },
  },
  notIds: ['service.id'],
} satisfies Probes;
