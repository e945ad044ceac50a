import type { Probes } from '../../domain.ts';

export default {
  ids: {
    // Makes the tests in `service/record` try an employer, too. They call the API with one id for
    // each value of the second column.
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
