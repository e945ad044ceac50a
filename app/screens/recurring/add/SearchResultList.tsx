/*
 * Renders a titled section of search results, which may be services or the user's charges. The
 * list passes each result to a row, and the row gives the same object back to `onPress`. Both are
 * generic, so a handler receives exactly the type of result that its list was given.
 */
import { ContentRow, SectionHeader, ServiceLogo } from '~/component-library';
import type { ChosenService } from '~/components/recurring/inputs/serviceAutocompleteConfig';
import { getSubscriptionName } from '~/models/recurring/getSubscriptionName';
import type { SearchResultRow_SubscriptionFragment } from './ManualBill.generated';

/**
 * `__typename` tells the two kinds apart, so a service must carry it to be shown with its own name
 * and logo.
 */
type SearchResult =
  SearchResultRow_SubscriptionFragment | (ChosenService & { __typename: 'Service' });

interface RowProps<Result> {
  searchResult: Result;
  isBusy: boolean;
  onPress: (result: Result) => void;
}

function SearchResultRow<Result extends SearchResult>({
  searchResult,
  isBusy,
  onPress,
}: RowProps<Result>) {
  // Widens the generic value to the union, so that the check of `__typename` can narrow it. The
  // original `searchResult` is still what goes to `onPress`, because that expects the narrower
  // `Result`.
  const result: SearchResult = searchResult;
  const isService = result.__typename === 'Service';
  const name = isService ? result.name : getSubscriptionName(result);
  // A result without a name is skipped, as there would be nothing to label its row with.
  if (!name) return null;
  return (
    <ContentRow
      label={name}
      logo={
        <ServiceLogo
          size={36}
          service={isService ? result : result.service}
          subscription={isService ? null : result}
        />
      }
      spinner={isBusy ? { accessibilityLabel: 'Loading' } : null}
      onPress={() => onPress(searchResult)}
    />
  );
}

interface Props<Result> {
  title: string;
  searchResults: readonly Result[] | undefined;
  /**
   * Lists whose rows start no mutation leave this out. It then equals no id, and no row shows a
   * spinner.
   */
  busyId?: string | null;
  onPress: (result: Result) => void;
}

export function SearchResultList<Result extends SearchResult>({
  title,
  searchResults,
  busyId,
  onPress,
}: Props<Result>) {
  // Covers both results that are not there yet and an empty list, so a heading never stands
  // without results below it.
  if (!searchResults?.length) return null;
  return (
    <>
      <SectionHeader label={title} />
      {searchResults.map((result) => (
        <SearchResultRow
          key={result.id}
          searchResult={result}
          isBusy={result.id === busyId}
          onPress={onPress}
        />
      ))}
    </>
  );
}
