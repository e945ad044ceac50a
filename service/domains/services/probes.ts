import type { Probes } from '../../domain.ts';

export default {
  ids: { service: { sql: 'SELECT id FROM services', names: ['globalId', 'serviceIdIs'] } },
  notIds: ['service.id'],
} satisfies Probes;
