/*
 * Shows the incomes detected in the chosen deposits and saves them once the user confirms.
 * `useDetectedIncomes` supplies a waiting state, a failure or the incomes, and each leads to its
 * own view. Confirming converts those same incomes into the mutation input, so what is saved is
 * what was listed. A failed save keeps the screen open with a warning, and a successful one closes
 * the modal.
 */
import { useState } from 'react';
import {
  BannerInline,
  Box,
  Button,
  ContentRow,
  ScreenLoader,
  SectionHeader,
  Toast,
} from '~/component-library';
import { submitManualIncomeResults } from '~/mutations/manualIncome/submitManualIncomeResults';
import { useTellFailure } from '~/navigation/helpers/useTellFailure';
import { formatFrequency } from '~/utilities/dates/formatFrequency';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { useBusy } from '~/utilities/react/useBusy';
import {
  createSubmitRuleMutationInput,
  type Incomes,
  transactionsOf,
} from './createSubmitRuleMutationInput';
import { describeDeposit } from './describeDeposit';
import { ManualIncomeStep } from './ManualIncomeStep';
import { useDetectedIncomes } from './useDetectedIncomes';

/**
 * Translates a payroll schedule into the yearly count that `formatFrequency` takes: "biweekly"
 * gives 26, while "semimonthly", twice in each of 12 months, gives 24.
 */
const PAYDAYS_A_YEAR: Record<string, number> = {
  weekly: 52,
  biweekly: 26,
  semimonthly: 24,
  monthly: 12,
};

/**
 * Lists recurring incomes before aperiodic ones. Only the recurring kind has a `payrollSchedule`,
 * so the presence of that key tells them apart, and an aperiodic income passes null as its
 * frequency. The border is left out below the last deposit: with three deposits, places 0 and 1
 * get one and place 2 does not.
 */
const IncomeList = ({ recurringIncomes, aperiodicIncomes }: Incomes) =>
  [...recurringIncomes, ...aperiodicIncomes].map((income, index) => (
    <Box key={index} mb={2}>
      <SectionHeader
        label={formatFrequency(
          'payrollSchedule' in income ? PAYDAYS_A_YEAR[income.payrollSchedule] : null,
        )}
        description={`${formatWholeAmount(income.averageMonthlyAmountCents)} per month`}
      />
      {transactionsOf(income).map((deposit, place) => (
        <ContentRow
          key={deposit.id}
          {...describeDeposit(deposit)}
          border={place < income.transactions.length - 1}
        />
      ))}
    </Box>
  ));

interface Props {
  selectedTransactionIds: string[];
  closeModal: () => void;
  goBack: () => void;
}

export function ConfirmIncomeScreen({ selectedTransactionIds, closeModal, goBack }: Props) {
  const { found, retry } = useDetectedIncomes(selectedTransactionIds);
  const [isSaving, runAlone] = useBusy();
  const [failure, setFailure] = useState<string>();
  const tellFailure = useTellFailure('Unable to save your income', setFailure);

  // This check and the one for 'failed' also narrow the type: below both, `found` can only be the
  // incomes.
  if (found === 'waiting') return <ScreenLoader loading />;

  // Shared by the failure view and the confirmation view. It is disabled during saving, so the
  // user cannot go back to change the selection while the old one is being stored.
  const back = (
    <Button
      variant="secondary"
      width="full-width"
      label="Change Selection"
      isDisabled={isSaving}
      onPress={goBack}
    />
  );

  if (found === 'failed') {
    return (
      <ManualIncomeStep
        heading="We couldn’t read your income."
        paragraph="Something went wrong, and nothing was changed. Please try again."
        footer={
          <>
            <Button width="full-width" label="Try Again" onPress={retry} />
            {back}
          </>
        }
      />
    );
  }

  const confirm = async (): Promise<void> => {
    // Removes the warning of an earlier attempt before trying again.
    setFailure(undefined);
    // A rejected request becomes null, so it meets the same check as an answer that reports no
    // success.
    const answer = await submitManualIncomeResults(createSubmitRuleMutationInput(found)).catch(
      () => null,
    );
    // Anything but an explicit success counts as a failure. Returning here keeps the modal open,
    // and the user can press the button again with the same incomes.
    if (!answer?.data?.submitManualIncomeRules?.success) {
      return tellFailure('Something went wrong, and your income wasn’t saved. Please try again.');
    }
    Toast.show({ variant: 'success', description: 'Your income was saved.' });
    closeModal();
  };

  return (
    <ManualIncomeStep
      heading="Confirm your income"
      paragraph="We’ll count these deposits as income and expect the regular ones to continue."
      footer={
        <>
          {failure && (
            <BannerInline
              variant="systemWarning"
              icon="warning"
              accessibilityRole="alert"
              body={failure}
            />
          )}
          <Button
            width="full-width"
            label="Confirm Income"
            isLoading={isSaving}
            onPress={() => void runAlone(confirm)}
          />
          {back}
        </>
      }
    >
      <IncomeList {...found} />
    </ManualIncomeStep>
  );
}
