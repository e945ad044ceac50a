/*
 * Runs the daily credit monitoring, but only for users who are enrolled and verified.
 */
import type { PassingTime } from '../../domain.ts';
import { monitor } from './monitoring.ts';
import { isVerified, subscriptionOf } from './subscription.ts';

export default {
  onDay({ context }) {
    if (isVerified(subscriptionOf(context))) monitor(context);
  },
} satisfies PassingTime;
