/*
 * Renders a button that shares an earned badge, with title and url taken from challengeConfig.
 */
import { Button } from '~/component-library';
import { shareVelmorMoney } from '~/components/referral/shareVelmorMoney';
import type { ChallengeType } from '~/models/challenges/Challenge';
import { challengeConfig } from '~/models/challenges/challengeConfig';
import { useBusy } from '~/utilities/react/useBusy';

function shareBadge(type: ChallengeType, date: string): Promise<void> {
  const { title, url } = challengeConfig[type];
  // An empty date is falsy, so the whole “ on …” part drops out; with “May 5” the text ends in
  // “badge on May 5.”
  const message = `I earned the Velmor Money ${title} badge${date && ` on ${date}`}.`;
  return shareVelmorMoney({ message, url, eventName: 'Challenge Shared' });
}

export function ShareBadgeButton({ type, date }: { type: ChallengeType; date: string }) {
  const [, run] = useBusy();
  return (
    <Button
      label="Share with friends"
      iconLeft="share"
      onPress={() => void run(() => shareBadge(type, date))}
    />
  );
}
