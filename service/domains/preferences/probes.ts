/*
 * Supplies a valid notification and medium as sample input values.
 */
import type { Probes } from '../../domain.ts';

export default {
  notIds: ['notificationId'],
  values: {
    notificationId: 'low_balance',
    'UpdateIndividualNotificationPreferenceInput.medium': 'email',
  },
} satisfies Probes;
