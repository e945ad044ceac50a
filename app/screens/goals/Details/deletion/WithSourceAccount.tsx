/*
 * Queries the goal's source account by node ID and passes it to a render function. Until data
 * arrives, a loader stands in. A node that is not an Account leads to a logged error and a warning
 * banner, and the render function is not called.
 */
import { useEffect, type ReactNode } from 'react';
import { BannerInline, Box, ScreenLoader } from '~/component-library';
import { narrowNodeType } from '~/graphql/narrowNodeType';
import { useQuery } from '~/graphql/useQuery';
import type { SavingsGoal } from '~/models/goals/goalKinds';
import { logger } from '~/utilities/logger/logger';
import { SavingsGoalAccountForDeletionDocument } from './SavingsGoalAccountForDeletion.generated';

export interface SourceAccount {
  number?: string | null;
  institution: { name: string };
}

/**
 * Loads the account that will receive the goal's money, so the user sees it before deleting the
 * goal.
 */
export function WithSourceAccount({
  goal,
  children,
}: {
  goal: SavingsGoal;
  children: (account: SourceAccount) => ReactNode;
}) {
  const nodeId = goal.config.sourceAccount.id;
  const [{ data }] = useQuery({
    query: SavingsGoalAccountForDeletionDocument,
    variables: { nodeId },
    requestPolicy: 'network-only',
    isEssential: true,
  });
  const account = narrowNodeType(data?.node, 'Account');
  // Requiring data first keeps the loading phase from counting as a missing account.
  const isMissing = Boolean(data) && !account;

  // Logging in an effect avoids a new log entry on each render while the account stays missing.
  useEffect(() => {
    if (isMissing) logger.error(`Source Account#${nodeId} not found for FinancialGoal#${goal.id}`);
  }, [isMissing, nodeId, goal.id]);

  if (!data)
    return (
      <Box height={160}>
        <ScreenLoader loading />
      </Box>
    );
  return account ? (
    children(account)
  ) : (
    <BannerInline
      m={3}
      variant="systemWarning"
      body="Sorry! We ran into an error attempting to delete your goal. Please try again!"
    />
  );
}
