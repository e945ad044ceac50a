/*
 * Searches the user's unassigned transactions and collects the groups that belong to a new bill.
 * `SearchPage` reports the typed text, which drives the query, and its results become rows that
 * add groups to or remove them from `selection`. The header buttons read that selection and pass
 * it, with the service from the route, to the form. The selection is kept apart from the results,
 * so it survives a new search.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useMemo, useState } from 'react';
import { HeaderButton_Deprecated, Row, Text } from '~/component-library';
import { useLatest } from '~/utilities/react/useLatest';
import { useSaveHeaderButton } from '~/components/header/useSaveHeaderButton';
import { useQuery } from '~/graphql/useQuery';
import { showAlert } from '~/navigation/helpers/showAlert';
import { AttachBillTransactionsRow } from './AttachBillTransactionsRow';
import { AttachBillSearchDocument } from './ManualBill.generated';
import type { AttachParams, FormParams, TransactionGroup } from './ManualBillParams';
import { SearchPage } from './SearchPage';

interface Props {
  routeParams: AttachParams;
  navigateToManualBillForm: (params: FormParams) => void;
  setNavigationOptions: (options: NativeStackNavigationOptions) => void;
}

/**
 * Only the first button carries on. The other has no handler, so the user returns to the search
 * with the selection intact.
 */
const confirmSkip = (skip: () => void): void =>
  void showAlert({
    title: 'Are you sure?',
    message:
      'Subscriptions without associated transactions are not currently eligible for our cancellation service. In order to submit a cancellation request for this subscription, please add transactions.',
    buttons: [
      {
        text: 'Continue without transactions',
        variant: 'secondary',
        shouldWait: false,
        onPress: skip,
      },
      { text: 'Add transactions', variant: 'primary' },
    ],
  });

/**
 * Puts “Skip” in the header, and “Continue” beside it once something is selected.
 */
function useHeaderButtons(props: Props, selection: TransactionGroup[]): void {
  // The buttons read the props through this ref when pressed, so changed props don't require
  // building the buttons again.
  const latest = useLatest(props);
  const saveButton = useMemo(() => {
    // Both ways out end here. Skipping passes an empty list, even if groups are selected.
    const goOn = (selectedTransactions: TransactionGroup[]) => {
      const { navigateToManualBillForm, routeParams } = latest.current;
      navigateToManualBillForm({ service: routeParams.service, selectedTransactions });
    };
    const skip = () =>
      latest.current.routeParams.promptOnSkip ? confirmSkip(() => goOn([])) : goOn([]);
    // Counts transactions rather than groups: groups of 3 and 1 give “Continue (4)”.
    const total = selection.reduce((sum, { count }) => sum + count, 0);
    return (
      <Row>
        <HeaderButton_Deprecated label="Skip" onPress={skip} />
        {total > 0 && (
          <HeaderButton_Deprecated
            label={`Continue (${total})`}
            color="qz-color-text-semantic-info"
            onPress={() => goOn(selection)}
          />
        )}
      </Row>
    );
  }, [latest, selection]);
  useSaveHeaderButton({ setNavigationOptions: props.setNavigationOptions, saveButton });
}

/** The second step of adding a bill: the user selects past transactions that belong to it. */
export function AttachBillTransactions(props: Props) {
  // Stays null until the search page reports a text.
  const [query, setQuery] = useState<string | null>(null);
  // Holds whole groups and not just names, because the form also needs their amounts.
  const [selection, setSelection] = useState<TransactionGroup[]>([]);
  // Paused while there is no text. `network-only` skips cached results, which could still list
  // transactions that have since been attached to a bill.
  const [{ data, fetching }] = useQuery({
    query: AttachBillSearchDocument,
    variables: { query: query ?? '' },
    pause: !query,
    requestPolicy: 'network-only',
    isEssential: true,
  });
  // Clearing the text hides the rows at once, even if the hook still holds an earlier result.
  // Undefined means no result yet, while an empty list means no match and shows the message below.
  const groups = query ? data?.viewer?.transactionsWithoutSubscriptions : undefined;
  useHeaderButtons(props, selection);

  return (
    <SearchPage
      title="Find transactions"
      description="Search below and select any transactions that are associated with this bill."
      placeholder="Search my transactions"
      debounce={450}
      onQueryChange={setQuery}
      isSearching={Boolean(query) && (fetching || !groups)}
    >
      {groups?.map((group, index) => {
        // Compares names, because a repeated search returns new objects for the same group. By
        // identity, a selected group would appear unselected.
        const isGroup = (other: TransactionGroup) =>
          other.normalized_name === group.normalized_name;
        return (
          <AttachBillTransactionsRow
            key={group.normalized_name}
            transaction={group}
            selected={selection.some(isGroup)}
            onSelect={() => setSelection([...selection, group])}
            onDeselect={() => setSelection(selection.filter((other) => !isGroup(other)))}
            onlyItem={groups.length === 1}
            isFirst={index === 0}
          />
        );
      })}
      {groups?.length === 0 && (
        <Text.ParagraphLarge p={3} align="center" color="qz-color-text-subtle">
          No transactions match. Those that belong to another bill aren’t shown.
        </Text.ParagraphLarge>
      )}
    </SearchPage>
  );
}
