/*
 * Offers a challenge and starts it when the button is pressed. Most of the work lies in choosing a
 * path: the spending challenge needs a limit first and goes through its own sheet, while other
 * types join right here.
 */
import { Button } from '~/component-library';
import { showChallengeAccepted } from '~/components/challenges/showChallengeAccepted';
import { useJoinChallenge } from '~/components/challenges/useJoinChallenge';
import type { JoinableType, ValidationResult } from '~/models/challenges/Challenge';
import { challengeConfig } from '~/models/challenges/challengeConfig';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { ChallengeSheetTemplate } from './ChallengeSheetTemplate';

interface Props {
  challengeType: JoinableType;
  onJoinChallenge: (challenge: ValidationResult) => void;
  onRequestClose: () => void;
}

export function JoinChallengeSheet({
  challengeType: type,
  onJoinChallenge,
  onRequestClose,
}: Props) {
  const { isJoining, join } = useJoinChallenge();
  const start = async () => {
    // The spending sheet calls join itself, so this handler must return without joining. Passing
    // onRequestClose as onContinue closes this sheet too once that join succeeds.
    if (type === 'bad_habit_breaker') {
      await openModal(Route.AppModal_ChallengesSpendingSheet, {
        entryPoint: 'dashboard',
        onContinue: onRequestClose,
      });
      return;
    }
    const challenge = await join({ type, entryPoint: 'dashboard' });
    // Without a joined challenge nothing is announced and the sheet stays open for another try.
    if (!challenge) return;
    showChallengeAccepted();
    onJoinChallenge(challenge);
    onRequestClose();
  };
  return (
    <ChallengeSheetTemplate
      {...challengeConfig[type]}
      button={<Button label="Join challenge" isLoading={isJoining} onPress={() => void start()} />}
    />
  );
}
