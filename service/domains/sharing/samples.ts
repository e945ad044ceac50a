/*
 * Adds a sample user, whom the tests invite into another household.
 */
import type { Samples } from '../../domain.ts';

export default { users: { partner: { name: 'Parker Haddad' } } } satisfies Samples;
