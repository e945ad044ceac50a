/*
 * Builds the share text for a badge from the title in challengeConfig, without the date part if
 * the date is empty, and passes it to shareVelmorMoney.
 */
import type { ChallengeType } from '~/models/challenges/Challenge';
import { challengeConfig } from '~/models/challenges/challengeConfig';
import { shareVelmorMoney } from '~/components/referral/shareVelmorMoney';

export function shareBadge(type: ChallengeType, date: string): Promise<void> {
  const { title, url } = challengeConfig[type];
  const message = `I earned the Velmor Money ${title} badge${date && ` on ${date}`}.`;
  return shareVelmorMoney({ message, url, eventName: 'Challenge Shared' });
}
