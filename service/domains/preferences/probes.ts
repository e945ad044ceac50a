import type { Probes } from '../../domain.ts';

export default {
  notIds: ['notificationId'],
} satisfies Probes;
