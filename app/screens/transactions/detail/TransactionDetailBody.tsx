/*
 * Lays out one loaded transaction: a coloured header, rows that change it, rows that add to it, a
 * history button if there is one to show, and a footer. `useTransactionDetails` supplies the
 * colours, the amount and several handlers, while the remaining handlers come from hooks that each
 * serve a single row. The component also passes its title and background colour to the navigation
 * header, so that the bar matches the content below it. `refetch` is handed to the actions that
 * need the transaction loaded again.
 */
import { useLayoutEffect } from 'react';
import { Button, Card, SafeAreaBox, ScrollBox } from '~/component-library';
import { useHandleRename } from '~/components/transactions/edits/useHandleRename';
import { useOnPressNoteRow } from '~/components/transactions/edits/useOnPressNoteRow';
import { useTransactionTagApply } from '~/components/transactions/edits/useTransactionTagApply';
import { useVisibleTransactionTags } from '~/components/transactions/tags/useVisibleTransactionTags';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { formatDate } from '~/utilities/dates/formatDate';
import { useHandleChangeDate } from './actions/useHandleChangeDate';
import { useOnPressRuleRow } from './actions/useOnPressRuleRow';
import { useOnPressSplitRow } from './actions/useOnPressSplitRow';
import { TransactionFooter } from './footer/TransactionFooter';
import { AddSection } from './rows/AddSection';
import { MarkAsSection } from './rows/MarkAsSection';
import type { TransactionDetail_TransactionFragment } from './TransactionDetail.generated';
import { TransactionDetailsHeader } from './TransactionDetailsHeader';
import type { TransactionNavigation } from './TransactionNavigation';
import { useTransactionDetails } from './useTransactionDetails';

interface Props extends TransactionNavigation {
  transaction: TransactionDetail_TransactionFragment;
  /**
   * May be undefined. The rows therefore use `details.isIncome`, which `useTransactionDetails`
   * returns, rather than this prop.
   */
  isIncome?: boolean | undefined;
  refetch: () => void;
}

/**
 * Props that both row sections share. `as const` keeps the literal types, so `iconColor` is that
 * one colour name and not just any string.
 */
const ROWS = {
  iconColor: 'qz-color-icon-default',
  shortenedNames: true,
  isV2_3: true,
} as const;

export function TransactionDetailBody({
  transaction,
  isIncome,
  refetch,
  setNavigationOptions,
  setNavigationParams,
  setTransactionId,
}: Props) {
  const { id, shortName, longName, category } = transaction;
  const details = useTransactionDetails({ transaction, isIncome, refetch });
  const { backgroundColor } = details;
  // The tag row shows only these visible tags, whereas the handler below receives the whole
  // transaction.
  const { tags } = useVisibleTransactionTags(transaction);
  const handleTags = useTransactionTagApply({
    transaction,
    openedFrom: 'Transaction Details',
    transactionTagApplicationSource: 'TransactionDetails',
  });

  const headerTitle = formatDate(transaction.date, 'MMMM d', 'MMMM d, yyyy');
  // A layout effect runs before the screen is painted, so the bar does not first appear with an
  // outdated title or colour. It runs again when the date or the background colour changes.
  useLayoutEffect(
    () => setNavigationOptions({ headerTitle, headerStyle: { backgroundColor } }),
    [setNavigationOptions, headerTitle, backgroundColor],
  );

  // The category can be missing, in which case the report is opened with an undefined category.
  const handleReport = (): void =>
    void openModal(Route.AppModal_ReportDataIssueSheet, {
      shortName,
      transactionId: id,
      category: category?.label,
      longName,
    });

  // Several handlers below come from hooks called directly in the JSX. React needs the same hooks
  // in the same order on each render, so `MarkAsSection` and `AddSection` must not be placed
  // behind a condition unless those calls are first moved above the `return`.
  return (
    <ScrollBox flex={1} backgroundColor="qz-color-surface-subtle">
      <TransactionDetailsHeader
        backgroundColor={backgroundColor}
        categoryColor={details.baseColor}
        textColor={details.textColor}
        shortName={shortName}
        showReport
        longName={longName}
        amount={details.formattedAmount}
        iconKey={category?.iconKey ?? 'other'}
        label={category?.label ?? 'Category'}
        handleChangeCategory={details.handleChangeCategory}
        pending={transaction.pending}
        financialGoalsPendingAvailabilityDate={transaction.estimatedArrivalDate}
        onReport={handleReport}
      />
      <Card mh={2} mt={3}>
        <MarkAsSection
          {...ROWS}
          transaction={transaction}
          isIncome={details.isIncome}
          handleRecurring={details.handleRecurring}
          handleTaxDeductible={() => void details.handleTaxDeductible()}
          handleChangeDate={useHandleChangeDate(transaction)}
          ignoreRow={details}
          onPressRenameRow={useHandleRename({ transaction })}
          showChangeDateRow
        />
      </Card>
      <Card mh={2} mt={3}>
        <AddSection
          {...ROWS}
          transaction={transaction}
          transactionTags={tags}
          showSectionHeaderText={false}
          showAddSectionIcons
          showTagsSections
          onPressTagsRow={handleTags}
          onPressNoteRow={useOnPressNoteRow({ transaction })}
          onPressRuleRow={useOnPressRuleRow({ transaction, refetchTransaction: refetch })}
          onPressSplitRow={useOnPressSplitRow({ transaction, setTransactionId })}
        />
      </Card>
      {details.showHistoryButton && details.historyButtonText !== '' && (
        <Button
          variant="secondary"
          label={details.historyButtonText}
          mh={2}
          mt={3}
          onPress={details.handleHistory}
        />
      )}
      <SafeAreaBox edges={['bottom']}>
        <TransactionFooter
          transaction={transaction}
          setNavigationParams={setNavigationParams}
          showDescription={false}
        />
      </SafeAreaBox>
    </ScrollBox>
  );
}
