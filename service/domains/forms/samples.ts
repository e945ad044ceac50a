/*
 * Gives the sample user `sam` a stored address, written in the same way as one from a form.
 */
import type { Samples, UserDay } from '../../domain.ts';
import { rememberAddress } from './recentAddress.ts';

function sam({ context }: UserDay): void {
  rememberAddress(context, {
    address: { street: '12 Maple Street', city: 'Madison', state: 'WI', zip: '53703' },
  });
}

export default { additions: { sam } } satisfies Samples;
