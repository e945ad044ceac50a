import type { Probes } from '../../domain.ts';

export default { values: { assetType: 'home' } } satisfies Probes;
