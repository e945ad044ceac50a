/*
 * Combines a search field with a list of selectable rows. The typed text is kept in state here and
 * goes to `useServiceSelect`, which returns the rows to show, and also to the parent through
 * `onChangeQuery`. Below the field appears the list, a spinner or `noResultsNode`, depending on
 * whether there are rows and whether items are loading.
 */
import { useCallback, useState, type ReactElement, type ReactNode } from 'react';
import {
  Box,
  FlatList,
  HeaderSearchInput,
  ScreenTitle,
  Spinner,
  type BoxProps,
} from '~/component-library';
import { SCROLLVIEW_KEYBOARD_PROPS } from '~/config/SCROLLVIEW_KEYBOARD_PROPS';
import type { Selectable } from './PickerItem';
import { ServiceSelectItem } from './ServiceSelectItem';
import { useServiceSelect, type ServiceSelectOptions } from './useServiceSelect';

interface Props<Item extends Selectable> extends ServiceSelectOptions<Item> {
  title: string;
  description?: string | undefined;
  searchPlaceholder: string;
  onSelect: (item: Item) => void;
  /**
   * Also called with an empty string when the field is cleared, never with null.
   */
  onChangeQuery?: ((text: string) => void) | undefined;
  /**
   * Shown only if there are no rows and nothing is loading. A `lastItem` that is appended counts
   * as a row and so prevents it.
   */
  noResultsNode: ReactNode;
  noResultsNodeJustifyContent?: BoxProps['justifyContent'];
  /**
   * The footer of the list, so it does not appear next to the spinner or `noResultsNode`.
   */
  afterItemsNode?: ReactElement | null | undefined;
  /**
   * Whether `afterItemsNode` looks like another row. If so, a line separates it from the last item.
   */
  afterItemsNodeResemblesItems?: boolean | undefined;
}

/** A list of services or subscriptions, with a search that tolerates typos. */
export function ServiceSelectScreen<Item extends Selectable>({
  title,
  description,
  searchPlaceholder,
  onSelect,
  onChangeQuery,
  noResultsNode,
  noResultsNodeJustifyContent = 'center',
  afterItemsNode,
  afterItemsNodeResemblesItems = true,
  ...options
}: Props<Item>) {
  const [query, setQuery] = useState('');
  // `options` holds the props not named above, such as `items`, `lastItem` and `loading`.
  const shown = useServiceSelect({ ...options, query });
  const handleQuery = useCallback(
    (text: string | null) => {
      setQuery(text ?? '');
      onChangeQuery?.(text ?? '');
    },
    [onChangeQuery],
  );
  // With three rows, the first two have a border in any case, and the third has one only if this
  // is true.
  const hasLastBorder = Boolean(afterItemsNode) && afterItemsNodeResemblesItems;

  // Rows take priority over the spinner, so results that are already there stay visible while more
  // items load.
  return (
    <Box flex={1}>
      <ScreenTitle title={title} description={description} ph={3} pt={1} pb={3} />
      <Box ph={3} pb={2}>
        <HeaderSearchInput autoFocus placeholder={searchPlaceholder} onQueryChange={handleQuery} />
      </Box>
      {shown.length > 0 ? (
        <Box flex={1} bt={1} borderColor="qz-color-border-default">
          <FlatList
            safeBottom
            {...SCROLLVIEW_KEYBOARD_PROPS}
            data={shown}
            keyExtractor={({ key }) => key}
            renderItem={({ item, index }) => (
              <ServiceSelectItem
                showServiceIcon
                item={item}
                border={index < shown.length - 1 || hasLastBorder}
                onSelect={onSelect}
              />
            )}
            ListFooterComponent={afterItemsNode ?? undefined}
          />
        </Box>
      ) : options.loading ? (
        <Box flex={1} alignItems="center" justifyContent="center">
          <Spinner size="large" />
        </Box>
      ) : (
        <Box flex={1} justifyContent={noResultsNodeJustifyContent}>
          {noResultsNode}
        </Box>
      )}
    </Box>
  );
}
