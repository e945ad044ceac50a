/*
 * Shows the enrollment card in place of the score, after looking up whether the user has to
 * migrate.
 */
import { Box, SkeletonScreen } from '~/component-library';
import { CreditScoreEmptyCard } from '~/components/credit/dashboardCard/CreditScoreEmptyCard';
import { useVelmorCreditScoresExperience } from '~/components/credit/dashboardCard/useVelmorCreditScoresExperience';

/** Invites a user who is not verified at the credit bureau to enroll. */
export function LockedCreditScore({ supportPhoneNumber }: { supportPhoneNumber: string | null }) {
  const { requiresVelmorCreditMigration, isUnknown } = useVelmorCreditScoresExperience({
    isEssential: true,
  });
  // The skeleton stands in until the lookup has an answer, so the card does not appear with an
  // undecided migration state.
  if (isUnknown) return <SkeletonScreen.CreditScoreOverview hideDial={false} />;
  return (
    <Box flex={1} pt={3} backgroundColor="qz-color-surface-subtle">
      <CreditScoreEmptyCard
        {...{ requiresVelmorCreditMigration, supportPhoneNumber }}
        entryPoint="CreditScoreTab"
        enrollmentPath="CreditScore"
      />
    </Box>
  );
}
