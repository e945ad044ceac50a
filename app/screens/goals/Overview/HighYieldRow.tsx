/*
 * Renders a single row whose content depends on whether an account exists. With an account, it
 * shows the name and balance and opens the account's overview. Without one, it opens the
 * onboarding modal with the user's experiment cohort.
 */
import { ContentRow } from '~/component-library';
import {
  HYSAVaporTestExperiment,
  matchHYSAVaporTestExperimentCohort,
} from '~/components/savingsAccount/hysaVaporTestExperiment';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { formatCurrency } from '~/utilities/money/formatCurrency';

interface Props {
  /**
   * A balance that is null or absent is displayed as zero.
   */
  account: { id: string; name: string; available_balance?: number | null } | null | undefined;
  slug: string | null | undefined;
}

const ROW = { icon: 'accountBalance', indicator: 'chevronRight', border: true } as const;

/** Links to the user's high-yield savings account, or offers to open one. */
export function HighYieldRow({ account, slug }: Props) {
  if (account) {
    return (
      <ContentRow
        {...ROW}
        label={account.name}
        description={formatCurrency({ amount: account.available_balance ?? 0 })}
        onPress={() =>
          void navigateHomeStack(Route.HomeStack_HYSAOverview, { accountNodeId: account.id })
        }
      />
    );
  }
  // `off` is replaced by `highInterestRate`, so the modal never receives `off`. The slug matters
  // just for users without an account, because the branch above returns first.
  const placed = matchHYSAVaporTestExperimentCohort(slug);
  const cohort =
    placed === HYSAVaporTestExperiment.off ? HYSAVaporTestExperiment.highInterestRate : placed;
  return (
    <ContentRow
      {...ROW}
      label="Open a savings account"
      description="Earn 3.30% APY"
      onPress={() => void openModal(Route.AppModal_HYSAOnboarding, { cohort })}
    />
  );
}
