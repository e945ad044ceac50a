/*
 * Renders a searchable list of categories, merchants and tags, and a footer button that saves the
 * whole selection. The typed text becomes a query variable, and the response feeds three section
 * hooks, which each return the rows to draw and the ids to save. A second query supplies the items
 * already watched, which start out selected. The hooks all run before the early return for the
 * skeleton, because React needs the same hook order on each render.
 */
import { Fragment, useState } from 'react';
import {
  Box,
  ContentRowSelectable,
  Icon,
  Input,
  Link,
  ScreenFooter,
  ScrollBox,
  SectionHeader,
  SkeletonScreen,
  Text,
} from '~/component-library';
import { useKeptWhile } from '~/utilities/react/useKeptWhile';
import { useFormQuery } from '~/graphql/useFormQuery';
import { useQuery } from '~/graphql/useQuery';
import type { WatchListPresets } from '~/navigation/helpers/watchlist/navigateToWatchListOnboarding';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { useBusy } from '~/utilities/react/useBusy';
import { useDebouncedValue } from '~/utilities/react/useDebouncedValue';
import { getStandardLastMonthPeriod } from '~/utilities/timePeriods/getStandardMonthPeriods';
import {
  getLastMonthCountText,
  useServiceWatchListSearchSection,
  useTransactionCategoryWatchListSearchSection,
  useTransactionTagWatchListSearchSection,
} from './searchSections';
import { saveWatchList } from './saveWatchList';
import {
  WatchedItemsDocument,
  WatchListOnboardingSearchDocument,
} from './WatchListOnboardingSearch.generated';

interface Props extends WatchListPresets {
  onSave: () => void;
  buttonText?: string | undefined;
  /** Whether the user can save an empty selection, which empties the watchlist. */
  allowEmpty?: boolean | undefined;
}

export const SECTION_TITLE_TEXT = 'Frequent spend last month';

const TYPING_MS = 300;

export function WatchListSearchForm({
  onSave,
  buttonText = 'Continue',
  allowEmpty = false,
  presetTransactionCategoryIds = [],
  presetTransactionTagIds = [],
}: Props) {
  const [text, setText] = useState('');
  // Trimming comes before the debounce, so a field with only spaces counts as no search, and a
  // trailing space does not lead to a new request.
  const searchTerm = useDebouncedValue(text.trim(), TYPING_MS);
  const { start, end } = getStandardLastMonthPeriod().interval;
  const [{ data, error }, refetch] = useQuery({
    query: WatchListOnboardingSearchDocument,
    variables: {
      watchListSearchGteDate: start.toISODate(),
      watchListSearchLtDate: end.toISODate(),
      searchTerm,
      includeSearchResults: searchTerm !== '',
    },
    // If an essential query fails, an error screen replaces the page. During a search, that would
    // discard the user's selection.
    isEssential: searchTerm === '',
  });
  // `data` can be missing while the results for a new term load. Without a viewer, the form falls
  // back to the skeleton below, which would take the search field away while the user types.
  const viewer = useKeptWhile(!data, data?.viewer);
  const [{ data: watched }] = useFormQuery({ query: WatchedItemsDocument });
  // Until the watched items arrive, the section hooks get an empty list. That loses nothing,
  // because they work out the selection from this list on each render instead of copying it into
  // state.
  const found = { viewer, watchListItems: watched?.viewer?.watchListItems ?? [] };
  const category = useTransactionCategoryWatchListSearchSection({
    ...found,
    presetIds: presetTransactionCategoryIds,
  });
  const service = useServiceWatchListSearchSection(found);
  const tag = useTransactionTagWatchListSearchSection({
    ...found,
    presetIds: presetTransactionTagIds,
  });
  const [isSaving, run] = useBusy();
  if (!viewer || !watched) return <SkeletonScreen.WatchListSearch />;

  // Each list holds the section's full selection, not just the rows on screen, because saving
  // replaces the watchlist.
  const ids = {
    category: category.idsToSave,
    service: service.idsToSave,
    tag: tag.idsToSave,
  };
  // Counts selected items that the current search hides too. For example, 2 categories, 1 merchant
  // and no tags give 3, even if the list shows none of them.
  const count = Object.values(ids).flat().length;
  // An error hides the rows, so the empty state below can show its message and the retry link. The
  // selection is kept in the hooks and survives this.
  const sections = error ? [] : [category, service, tag].filter(({ rows }) => rows.length > 0);
  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      <Box ph={3} pt={1} pb={2}>
        <Input.Text
          formProps={{ value: text, onChange: setText, required: true }}
          placeholder="Search..."
          accessibilityLabel="Search"
          icon={<Icon name="search" mr={1} />}
          showClearButton={text !== ''}
        />
      </Box>
      <ScrollBox flex={1} keyboardShouldPersistTaps="handled">
        {sections.map(({ title, rows, idsToSave, setSelected }) => (
          <Fragment key={title}>
            <SectionHeader label={title} description={SECTION_TITLE_TEXT} />
            {rows.map(({ id, name, amount, count: times, picture }, index) => (
              <ContentRowSelectable
                key={id}
                input="checkbox"
                logo={picture}
                label={name}
                description={getLastMonthCountText(times)}
                value={formatCurrency({ amount })}
                border={index < rows.length - 1}
                formProps={{
                  selected: idsToSave.includes(id),
                  onChange: (isSelected) => setSelected(id, isSelected),
                }}
              />
            ))}
          </Fragment>
        ))}
        {sections.length === 0 && (
          <Box p={4} gap={2} alignItems="center">
            <Text.ParagraphLarge align="center" color="qz-color-text-subtle">
              {error
                ? 'The search didn’t work just now.'
                : `No category, merchant or tag matches “${searchTerm}”.`}
            </Text.ParagraphLarge>
            {error && <Link label="Try again" onPress={() => refetch()} />}
          </Box>
        )}
      </ScrollBox>
      <ScreenFooter
        hasBorder
        slot={
          <Text.CaptionRegular
            align="center"
            color="qz-color-text-subtle"
          >{`${count} selected`}</Text.CaptionRegular>
        }
        topButton={{
          label: buttonText,
          isLoading: isSaving,
          isDisabled: count === 0 && !allowEmpty,
          // `saveWatchList` handles a failed request itself, so the promise can be discarded here.
          onPress: () => void run(() => saveWatchList(ids, onSave)),
        }}
      />
    </Box>
  );
}
