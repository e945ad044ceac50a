/*
 * Lets the user check the filters of a list and request an export of its transactions by email.
 * The applied filters are kept outside this component under `formArea`, so the count, the search
 * row and the request read the same values, and the filter modal is opened for that same area.
 * Sending goes through `useBusy`, and a successful request replaces the form with `Success`.
 */
import { useLayoutEffect, useState } from 'react';
import { Box, Button, ContentRow, Text, Toast } from '~/component-library';
import { setTransactionsListFilterSort } from '~/components/transactions/filters/setTransactionsListFilterSort';
import type {
  FormArea,
  TransactionListFilters,
} from '~/components/transactions/filters/TransactionListFilters';
import { useAppliedFilterCount } from '~/components/transactions/filters/useAppliedFilterCount';
import { submitExportRequest } from '~/mutations/transactions/submitExportRequest';
import { useHoldSheet } from '~/navigation/frames/sheet/useHoldSheet';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useCachedViewer } from '~/state/cachedViewer/useCachedViewer';
import { useBusy } from '~/utilities/react/useBusy';
import { truncate } from '~/utilities/text/truncate';
import { useTransactionsListFilterSort } from '~/components/transactions/filters/useTransactionsListFilterSort';
import { determineListNameForExportSheet } from './determineListNameForExportSheet';
import { formatFiltersForExport } from './formatFiltersForExport';
import { Success } from './Success';

interface Props {
  formArea: FormArea;
  /**
   * Used in the text only if `formArea` is "categoryScreen", but passed to the filter modal's
   * title for other areas too.
   */
  transactionCategoryName?: string | undefined;
  showIgnoredFilter?: boolean | undefined;
  showTaxDeductibleFilter?: boolean | undefined;
  /** Filters from the link that opened the export. They also change the list behind this sheet. */
  initialFilters?: Partial<TransactionListFilters> | undefined;
  onRequestClose: () => void;
}

/**
 * Longer search texts are shortened in the row only. The export uses the whole text.
 */
const SEARCH_LENGTH = 26;

export function TransactionsExportSheet({
  formArea,
  transactionCategoryName,
  showIgnoredFilter = true,
  showTaxDeductibleFilter = true,
  initialFilters,
  onRequestClose,
}: Props) {
  // A layout effect runs before the screen is painted, so the link's filters are applied before
  // the user sees the sheet. The caller must keep `initialFilters` the same object between
  // renders: a new one would run the effect again and apply the link's filters over the user's
  // later changes.
  useLayoutEffect(() => {
    if (initialFilters) setTransactionsListFilterSort(formArea, 'applied', initialFilters);
  }, [formArea, initialFilters]);
  const filters = useTransactionsListFilterSort(formArea, 'applied');
  // Shared by the count and the filter modal, so that both work with the same set of available
  // filters.
  const offered = { formArea, showIgnoredFilter, showTaxDeductibleFilter };
  const count = useAppliedFilterCount({ appliedFilterSort: filters, ...offered });
  const [isLoading, run] = useBusy();
  // Ties the hold on the sheet to the request that is in progress.
  useHoldSheet(isLoading);
  const [isSent, setIsSent] = useState(false);

  // If two partners share a household, the export goes to its owner, no matter who requests it.
  const viewer = useCachedViewer().either;
  // A household without a known owner doesn't fall back to the viewer's own email, which could
  // name the wrong recipient. The text then says "your account's primary email".
  const email = viewer?.organization ? viewer.organization.primaryUser?.email : viewer?.email;
  const address = (
    <Text.ParagraphLarge>{email ?? "your account's primary email"}</Text.ParagraphLarge>
  );
  // Has to stay below the hooks, since React requires the same hooks to run on each render.
  if (isSent) return <Success address={address} onRequestClose={onRequestClose} />;

  // Errors are caught here, so `run` gets a promise that doesn't reject. After an error the form
  // stays open with its filters, ready for another try.
  const send = async (): Promise<void> => {
    try {
      setIsSent(Boolean((await submitExportRequest(formatFiltersForExport(filters))).data));
    } catch {
      Toast.show({
        variant: 'warning',
        description: 'We couldn’t send your export. Please try again.',
      });
    }
  };
  const openFilters = (): void =>
    void openModal(Route.TransactionsList_FilterSort, {
      ...offered,
      mode: 'filter',
      listType: 'csv',
      screenName: determineListNameForExportSheet({
        formArea,
        category: transactionCategoryName,
        metaCategory: filters.metaCategory,
      }),
    });
  // The space belongs to the name, so the sentence reads "your Groceries transactions" with a
  // category and "your transactions" without one.
  const kind =
    formArea === 'categoryScreen' && transactionCategoryName ? `${transactionCategoryName} ` : '';

  // Pressing the search row closes the sheet, because the search text can't be edited here. It
  // does nothing while a request is in progress.
  return (
    <Box pv={3} gap={2}>
      <Text.HeadingXSmall ph={3} align="center" accessibilityRole="header">
        Export Transactions
      </Text.HeadingXSmall>
      <Text.ParagraphLarge ph={3} align="center" color="qz-color-text-subtle">
        We’ll send a CSV to {address} of your {kind}transactions based on the filters selected. You
        can update the filters applied before exporting below.
      </Text.ParagraphLarge>
      <Box bt={1} borderColor="qz-color-border-default">
        <ContentRow
          label="Filters"
          value={`${count} Applied`}
          indicator="chevronRight"
          border
          onPress={openFilters}
        />
        {filters.query ? (
          <ContentRow
            label="Search"
            value={`"${truncate(filters.query, SEARCH_LENGTH)}"`}
            indicator="chevronRight"
            border
            onPress={() => !isLoading && onRequestClose()}
          />
        ) : null}
      </Box>
      <Button mh={3} mt={1} label="Export" isLoading={isLoading} onPress={() => void run(send)} />
    </Box>
  );
}
