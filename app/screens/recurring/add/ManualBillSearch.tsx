/*
 * Shows one search box and sorts what it finds into lists, each with its own effect when a row is
 * pressed. The typed text becomes a trimmed query, `useManualBillSearch` turns that into results,
 * and these fill the lists. Services and the custom row continue to the next step of creating a
 * bill, whereas existing charges end the flow: inactive and hidden ones after a mutation, listed
 * ones at once.
 */
import { useState } from 'react';
import { ContentRow } from '~/component-library';
import type { ServiceOrQuery } from '~/components/recurring/inputs/serviceAutocompleteConfig';
import { handleMutationError } from '~/graphql/handleMutationError';
import { getSubscriptionName } from '~/models/recurring/getSubscriptionName';
import { markSubscriptionActive } from '~/mutations/recurring/markSubscriptionActive';
import { unhideSubscription } from '~/mutations/recurring/unhideSubscription';
import { showSubscriptionSuccessToast } from '../actions/showSubscriptionSuccessToast';
import { navigateToSubscription } from '../useSubscriptionNavigation';
import { useOneAtATime } from '../page/useOneAtATime';
import type { SearchResultRow_SubscriptionFragment } from './ManualBill.generated';
import type { AttachParams, FormParams, ManualBillCreateParams } from './ManualBillParams';
import { SearchPage } from './SearchPage';
import { SearchResultList } from './SearchResultList';
import { useManualBillSearch } from './useManualBillSearch';

interface Props extends Pick<
  ManualBillCreateParams,
  'initialValue' | 'promptOnSkip' | 'showAttachTransactionsScreen' | 'onSelectExisting'
> {
  navigateToAttachTransactions: (params: AttachParams) => void;
  navigateToManualBillForm: (params: FormParams) => void;
  onRequestClose: () => void;
}

/** The first step of adding a bill: searches for the company that the user pays. */
export function ManualBillSearch({
  initialValue,
  promptOnSkip,
  showAttachTransactionsScreen = true,
  ...flow
}: Props) {
  // Starts with the initial value, so a prefilled search runs on the first render, before the
  // input reports a change.
  const [text, setText] = useState(initialValue ?? null);
  const query = text?.trim() ?? '';
  const results = useManualBillSearch(query);
  // One pair serves both lists that run a mutation, so they share a single busy id.
  const [busyId, run] = useOneAtATime();

  const goOn = (service: ServiceOrQuery): void =>
    showAttachTransactionsScreen
      ? flow.navigateToAttachTransactions({ service, promptOnSkip })
      : flow.navigateToManualBillForm({ service });

  // Takes the mutation first and returns the press handler, so both lists share the same steps.
  // The search closes only after the mutation succeeds; if it fails, the alert appears and the
  // results stay for another try.
  const bringBack =
    (mutate: (input: { subscriptionId: string }) => Promise<unknown>) =>
    (subscription: SearchResultRow_SubscriptionFragment) =>
      run(subscription.id, async () => {
        const name = getSubscriptionName(subscription);
        try {
          await mutate({ subscriptionId: subscription.id });
          flow.onRequestClose();
          // Without `onSelectExisting` nothing else opens and the toast is the only feedback,
          // unlike in `choose`.
          flow.onSelectExisting?.(subscription);
          showSubscriptionSuccessToast({
            title: 'Added',
            message: `${name} is back on your list.`,
          });
        } catch (error) {
          handleMutationError(error, { alertTitle: `Could not add ${name}` });
        }
      });

  // Needs no mutation, because the charge is already on the list. If the caller gave no
  // `onSelectExisting`, the charge's own page opens instead.
  const choose = (subscription: SearchResultRow_SubscriptionFragment): void => {
    flow.onRequestClose();
    (flow.onSelectExisting ?? navigateToSubscription)(subscription);
  };

  // An empty query shows neither a spinner nor rows: `results` is null then, and each list renders
  // nothing for undefined results. The custom row waits for the results, because only they tell
  // whether the name is already in use.
  return (
    <SearchPage
      title="Add a bill"
      description="Search for the company or service that you pay."
      placeholder="Search by name"
      initialValue={initialValue}
      onQueryChange={setText}
      isSearching={query !== '' && !results}
    >
      <SearchResultList
        title="Inactive"
        searchResults={results?.inactive}
        busyId={busyId}
        onPress={bringBack(markSubscriptionActive)}
      />
      <SearchResultList
        title="Removed from your list"
        searchResults={results?.hidden}
        busyId={busyId}
        onPress={bringBack(unhideSubscription)}
      />
      <SearchResultList title="Services" searchResults={results?.services} onPress={goOn} />
      <SearchResultList title="On your list" searchResults={results?.listed} onPress={choose} />
      {results && !results.isKnown && (
        <ContentRow
          icon="addCircle"
          label={`Add “${query}”`}
          description="As a custom bill"
          indicator="chevronRight"
          onPress={() => goOn({ name: query })}
        />
      )}
    </SearchPage>
  );
}
