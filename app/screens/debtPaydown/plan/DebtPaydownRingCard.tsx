/*
 * Shows how far the month's payments have come: a summary, a ring with the amount left inside it,
 * and up to two banners. The texts and the first banner come from `getRingTexts`. The second
 * banner warns that the goal has grown, and it stays hidden once the user dismisses it.
 */
import { DateTime } from 'luxon';
import { BannerInline, Box, Card, Text } from '~/component-library';
import { DebtPaydownRing } from '~/components/debtPaydown/ring/DebtPaydownRing';
import { getRingTexts, type RingMonth } from '~/models/debtPaydown/getRingTexts';
import { dismiss } from '~/state/dismissibles/dismiss';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

/**
 * One key for all months and plans, so a dismissal is not tied to the month in which it was made.
 */
const BANNER = 'debtPaydownPlanGoalCommitmentChangedBanner';

function useDebtPaydownGoalCommitmentBanner({
  increasedMonthlyObligation,
}: {
  increasedMonthlyObligation: boolean;
}) {
  const isDismissed = useDismissedValue(BANNER);
  return {
    showBanner: increasedMonthlyObligation && !isDismissed,
    onBannerDismiss: () => dismiss(BANNER),
  };
}

const DebtPaydownGoalCommitmentChangedBanner = ({
  spendIncreaseCents,
  onDismiss,
}: {
  spendIncreaseCents: number;
  onDismiss: () => void;
}) => (
  <BannerInline
    alignSelf="stretch"
    variant="systemWarning"
    icon="errorOutline"
    body={`This month’s pay down goal increased by ${formatWholeAmount(spendIncreaseCents)}  based on your recent spending.`}
    isDismissible
    dismissOnPress={onDismiss}
  />
);

/**
 * Reads the clock on each render and passes the time in, so the texts depend on the ring and the
 * present moment.
 */
const useDebtPaydownRingCard = (ring: RingMonth) => getRingTexts(ring, DateTime.local());

/**
 * The width limit gives `adjustsFontSizeToFit` something to fit to: a long amount shrinks to one
 * line instead of running over the ring.
 */
const INSIDE_RING = { maxWidth: 112 };

export function DebtPaydownRingCard(ring: RingMonth) {
  const { summaryText, amountLeftDollars, unpaidMessage, bannerProps } =
    useDebtPaydownRingCard(ring);
  // With an obligation of 25000 and a commitment of 20000, the increase is 5000 cents. If 8000 is
  // paid, the banner shows; once 20000 is paid, the original commitment is met and it does not.
  const increase = ring.totalObligationCents - ring.totalCommitmentCents;
  const { showBanner, onBannerDismiss } = useDebtPaydownGoalCommitmentBanner({
    increasedMonthlyObligation: increase > 0 && ring.totalPaidCents < ring.totalCommitmentCents,
  });
  return (
    <Card mt={2.5} testID="debt-paydown-ring-card">
      <Box p={2.5} gap={2.5} alignItems="center">
        <Text.HeadingSmall align="center">{summaryText}</Text.HeadingSmall>
        <DebtPaydownRing strokeWidth={15} icon="check" percentage={ring.percentage}>
          <Text.HeadingLarge numberOfLines={1} adjustsFontSizeToFit style={INSIDE_RING}>
            {amountLeftDollars}
          </Text.HeadingLarge>
          <Text.CaptionRegular color="qz-color-text-subtle">{unpaidMessage}</Text.CaptionRegular>
        </DebtPaydownRing>
        {bannerProps && (
          <BannerInline
            alignSelf="stretch"
            variant={bannerProps.variant}
            icon={bannerProps.icon}
            body={bannerProps.text}
          />
        )}
        {showBanner && (
          <DebtPaydownGoalCommitmentChangedBanner
            spendIncreaseCents={increase}
            onDismiss={onBannerDismiss}
          />
        )}
      </Box>
    </Card>
  );
}
