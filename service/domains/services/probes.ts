import type { Probes } from '../../domain.ts';

export default {
  ids: { service: { sql: 'SELECT id FROM services', names: ['globalId', 'serviceIdIs'] } },
} satisfies Probes;
