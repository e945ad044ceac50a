/*
 * Gives the API probes a source of challenge ids, a prepared challenge and input values to try.
 */
import type { Probes } from '../../domain.ts';
import { createChallenge } from './createChallenge.ts';

export default {
  ids: {
    challenge: { sql: 'SELECT id FROM challenges WHERE user_id = ?', names: ['challenges.id'] },
  },
  // createChallenge also writes the badge row, so the update below has a row to dismiss.
  prepare(context) {
    createChallenge(context, { type: 'financial_pulse' });
    context.db.exec(`UPDATE challenges SET dismissed = 1 WHERE type = 'challenge_accepted'`);
  },
  values: { 'CreateChallengeInput.type': 'financial_pulse' },
  words: {
    'CreateChallengeInput.type': ['weekly_snapshot', 'bad_habit_breaker'],
    'UpdateChallengeInput.status': ['completed', 'failed', 'claimed'],
  },
} satisfies Probes;
