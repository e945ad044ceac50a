import { Button } from '~/component-library';
import type { ChallengeType } from '~/models/challenges/Challenge';
import { useBusy } from '~/utilities/react/useBusy';
import { shareBadge } from './shareBadge';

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
