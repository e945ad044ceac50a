/*
 * Lets the user pick income deposits from the accounts chosen before and passes their ids on for
 * confirmation. The query returns a timeline grouped by month, and each group becomes a section of
 * checkbox rows. A single `useSelection` serves all sections, so ticks from several months add up
 * to one list.
 */
import { trackEvent } from '~/analytics/trackEvent';
import {
  Box,
  Button,
  ContentRowSelectable,
  ScreenLoader,
  SectionHeader,
  Text,
} from '~/component-library';
import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import { IncomeTransactionFragmentDoc } from '~/mutations/manualIncome/SubmitIncomeTransactions.generated';
import { describeDeposit } from './describeDeposit';
import { GetTransactionsDocument } from './manualIncomeQueries.generated';
import { ManualIncomeStep } from './ManualIncomeStep';
import { useSelection } from './useSelection';

interface Props {
  selectedAccountsIds: string[];
  navigateToConfirmIncome: (params: { selectedTransactionIds: string[] }) => void;
}

export function SelectTransactionsScreen({ selectedAccountsIds, navigateToConfirmIncome }: Props) {
  // The account ids are query variables, so a different choice of accounts asks for a different
  // timeline.
  const [{ data, fetching }] = useQuery({
    query: GetTransactionsDocument,
    variables: { accountIds: selectedAccountsIds },
    requestPolicy: 'cache-and-network',
    isEssential: true,
  });
  const { selectedIds, getFormProps } = useSelection();
  const timeline = data?.viewer?.transactionsTimeline.timeline;
  // Only a missing timeline keeps the loader up. An empty array is truthy and passes, which is how
  // the message about finding no deposits gets shown.
  if (!timeline || fetching) return <ScreenLoader loading />;

  // Drives the button: 0 gives a disabled "Continue", 1 gives "Continue with 1 Transaction" and 3
  // gives "Continue with 3 Transactions".
  const count = selectedIds.length;
  // Analytics receives just the number of deposits; their ids go to the next step alone.
  const goOn = (): void => {
    trackEvent('manual_income_flow selected_transactions', { count });
    navigateToConfirmIncome({ selectedTransactionIds: selectedIds });
  };

  return (
    <ManualIncomeStep
      heading="Select your income transactions"
      paragraph="These are possible transactions we've detected within the last 3 months."
      footer={
        <Button
          width="full-width"
          label={
            count === 0 ? 'Continue' : `Continue with ${count} Transaction${count === 1 ? '' : 's'}`
          }
          isDisabled={count === 0}
          onPress={goOn}
        />
      }
    >
      {timeline.map(({ month, displayAmount, transactions }) => (
        <Box key={month}>
          <SectionHeader label={month} description={displayAmount} />
          {getFragment(IncomeTransactionFragmentDoc, transactions).map((deposit, index) => (
            <ContentRowSelectable
              key={deposit.id}
              input="checkbox"
              {...describeDeposit(deposit)}
              formProps={getFormProps(deposit.id)}
              border={index < transactions.length - 1}
            />
          ))}
        </Box>
      ))}
      {timeline.length === 0 && (
        <Text.ParagraphRegular ph={3} color="qz-color-text-subtle">
          We found no deposits in these accounts. Go back to pick another one.
        </Text.ParagraphRegular>
      )}
    </ManualIncomeStep>
  );
}
