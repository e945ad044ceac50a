import type { Probes } from '../../domain.ts';

export default { values: { 'MarkFeesRefundedInput.outcome': 'refunded' } } satisfies Probes;
