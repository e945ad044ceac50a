/*
 * Sample requests to the push token routes, one of them with an empty token.
 */
import type { Probes } from '../../domain.ts';

const PATH = '/client-api/api/device-tokens';

export default {
  posts: () => [
    [`${PATH}/save`, { token: 'token_1' }],
    [`${PATH}/disable-token`, { token: 'token_1' }],
    [`${PATH}/save`, { token: '' }],
  ],
} satisfies Probes;
