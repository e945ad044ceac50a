/*
 * Shows the current challenge with its progress and lets the user claim the badge once it is
 * completed. Display and claim do not rely on the stored status alone: getShownStatus gives the
 * status to show, and getDueChange the change that still has to be sent. The weekly snapshot
 * challenge also lists its weeks, and pressing an enabled row opens the review of that week.
 */
import { Box, Button, ContentRow } from '~/component-library';
import { ChallengeProgress } from '~/components/challenges/ChallengeProgress';
import { handleMutationError } from '~/graphql/handleMutationError';
import { useQuery } from '~/graphql/useQuery';
import type { ValidatedChallenge } from '~/models/challenges/Challenge';
import { challengeConfig } from '~/models/challenges/challengeConfig';
import { CurrentChallengeDocument } from '~/models/challenges/CurrentChallenge.generated';
import { getDueChange, getShownStatus } from '~/models/challenges/dueChange';
import { getCurrentChallenge } from '~/models/challenges/getCurrentChallenge';
import { getDaysLeftTextAndColor } from '~/models/challenges/getDaysLeftTextAndColor';
import { getReviewRows } from '~/models/challenges/reviews';
import { advanceChallenge } from '~/mutations/challenges/advanceChallenge';
import { updateChallenge } from '~/mutations/challenges/updateChallenge';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useBusy } from '~/utilities/react/useBusy';
import { showWeeklyReview } from '../snapshot/showWeeklyReview';
import { ChallengeSheetTemplate } from './ChallengeSheetTemplate';
import { FailedBanner } from './FailedBanner';
import { SheetPlaceholder } from './SheetPlaceholder';

/**
 * The index of a row is passed to showWeeklyReview along with the row, so the order of
 * getReviewRows matters. Disabled rows get neither a chevron nor a press handler.
 */
function ReviewRows({ challenge }: { challenge: ValidatedChallenge & { reviews: number } }) {
  const { id, startDate } = challenge;
  const status = getShownStatus(challenge);
  // Uses the shown status, not the stored one, so that the rows agree with the rest of the sheet.
  const rows = getReviewRows({ ...challenge, isCompleted: status === 'completed' });
  return (
    <Box
      backgroundColor="qz-color-fill-subtle"
      borderRadius="qz-dimension-border-radius-medium"
      overflow="hidden"
    >
      {rows.map((row, index) => (
        <ContentRow
          key={row.label}
          label={row.label}
          value={{
            text: row.value,
            color: row.disabled ? 'qz-color-text-subtle' : 'qz-color-text-default',
          }}
          indicator={row.disabled ? undefined : 'chevronRight'}
          border={index < rows.length - 1}
          onPress={
            row.disabled ? null : () => showWeeklyReview({ id, row, index, startDate, status })
          }
        />
      ))}
    </Box>
  );
}

export function ChallengeSheet({ onRequestClose }: { onRequestClose: () => void }) {
  const [{ data }] = useQuery({ query: CurrentChallengeDocument, isEssential: true });
  // isClaiming also keeps the claim button in place if the shown status changes while the claim is
  // running.
  const [isClaiming, run] = useBusy();
  const challenge = data?.viewer && getCurrentChallenge(data.viewer);
  // Without data the placeholder shows its loading state; with data but no usable challenge,
  // isLoading is false.
  if (!challenge || 'error' in challenge)
    return <SheetPlaceholder isLoading={!data} onClose={onRequestClose} />;

  // An error in either mutation is reported and ends the claim, so the sheet stays open for
  // another try.
  const claim = async () => {
    try {
      const due = getDueChange(challenge);
      // A due status goes out before the claim: a challenge that was won but is still stored as
      // active is first advanced to completed, then claimed.
      if (due?.status) await advanceChallenge(challenge.id, due);
      await updateChallenge({ challengeId: challenge.id, status: 'claimed', dismissed: true });
    } catch (error) {
      handleMutationError(error);
      return;
    }
    await openModal(Route.AppModal_ChallengeCompleted, { challengeId: challenge.id });
    onRequestClose();
  };

  const status = getShownStatus(challenge);
  const days = getDaysLeftTextAndColor({ ...challenge, status, challengeType: challenge.type });
  return (
    <ChallengeSheetTemplate
      {...challengeConfig[challenge.type]}
      button={
        status === 'completed' || isClaiming ? (
          <Button label="Claim your badge" isLoading={isClaiming} onPress={() => void run(claim)} />
        ) : (
          <Button label="Close" variant="secondary" onPress={onRequestClose} />
        )
      }
    >
      {status === 'failed' && <FailedBanner endDate={challenge.endDate} />}
      <ChallengeProgress challenge={challenge} {...days} />
      {challenge.type === 'weekly_snapshot' && <ReviewRows challenge={challenge} />}
    </ChallengeSheetTemplate>
  );
}
