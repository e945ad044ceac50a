import type { Probes } from '../../domain.ts';

export default { values: { outcome: 'completed' } } satisfies Probes;
