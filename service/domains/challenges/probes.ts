import type { Probes } from '../../domain.ts';
import { createChallenge } from './createChallenge.ts';

export default {
  ids: {
    challenge: { sql: 'SELECT id FROM challenges WHERE user_id = ?', names: ['challenges.id'] },
  },
  prepare: (context) => void createChallenge(context, { type: 'financial_pulse' }),
  values: { 'CreateChallengeInput.type': 'financial_pulse' },
} satisfies Probes;
