import type { Probes } from '../domain.ts';

const SIGN_ON = new URLSearchParams({
  response_type: 'code',
  client_id: 'velmor-money-app',
  redirect_uri: 'velmormoney://sso/callback',
  code_challenge: 'x'.repeat(43),
  code_challenge_method: 'S256',
  state: 'any',
});

export default {
  addresses: () => ({ [`/sso/authorize?${SIGN_ON}`]: {} }),
} satisfies Probes;
