import type { Samples, UserDay } from '../../domain.ts';
import { rememberAddress } from './recentAddress.ts';

function sam({ db, userId, context }: UserDay): void {
  db.prepare(`UPDATE users SET phone = coalesce(phone, '+16085550134') WHERE id = ?`).run(userId);
  rememberAddress(context, {
    address: { street: '12 Maple Street', city: 'Madison', state: 'WI', zip: '53703' },
  });
}

export default { additions: { sam } } satisfies Samples;
