import type { Probes } from '../../domain.ts';

export default { values: { phoneNumber: '(608) 555 0142' } } satisfies Probes;
