/*
 * Congratulates the user on a deposit, naming the amount and the kind of income it came from. The
 * screen makes no deposit itself and keeps no state; its button only calls `onContinue`.
 */
import { Box, ScreenTitle } from '~/component-library';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { PrimaryLayout } from '~/components/goals/layout/PrimaryLayout';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { DepositConfirmationAnimation } from '../pictures/animations';

/**
 * The keys also define `PromptCategory`, so a new category is added here together with its words,
 * and the lookup in the description finds an entry for each category.
 */
export const CATEGORY_WORDS = { tax_refund: 'tax refund', paycheck: 'paycheck' };
export type PromptCategory = keyof typeof CATEGORY_WORDS;

interface Props {
  /**
   * Goes to `formatWholeAmount` unchanged, so it must be in the unit which that function expects.
   */
  amountDeposited: number;
  transactionType: PromptCategory;
  onContinue: () => void;
}

export const PromptDepositBasedOnTransactionConfirmation = ({
  amountDeposited,
  transactionType,
  onContinue,
}: Props) => (
  <PrimaryLayout footer={<FooterButton label="Continue" onPress={onContinue} />}>
    <Box flexGrow={1} alignItems="center" justifyContent="center" gap={2}>
      <DepositConfirmationAnimation width={144} height={144} />
      <ScreenTitle
        align="center"
        title="Great job saving!"
        description={`You saved ${formatWholeAmount(amountDeposited)} of your ${CATEGORY_WORDS[transactionType]} towards your financial goals!`}
      />
    </Box>
  </PrimaryLayout>
);
