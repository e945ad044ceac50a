import type { Probes } from '../../domain.ts';

export default {
  ids: {
    // The snapshot tests in `service/record` try one service for each value of the second column.
    // So they also try an employer.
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
