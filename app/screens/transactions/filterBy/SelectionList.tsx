/*
 * Draws a filter's options in sections, with an optional "Select All" row mixed in as a special
 * item. The caller owns the selection and supplies the row and header renderers, while this
 * component tells the two kinds of item apart and places the borders.
 */
import { type ReactElement, type ReactNode, useCallback } from 'react';
import { SectionList } from 'react-native';
import { Box } from '~/component-library';
import { SelectAllRow } from './SelectAllRow';

/** The space below the last row, in units of 8 pixels. */
export const SECTION_FOOTER_BOTTOM_PADDING = 20;

export interface SelectionSection<Item> {
  key: string;
  /** If null, the section has no header. */
  title: string | null;
  /**
   * Item ids have to be unique within a section, because they serve as the list's keys.
   */
  data: readonly (Item | SelectAll)[];
}

/**
 * This id is reserved: an option that used it would be drawn as the "Select All" row.
 */
interface SelectAll {
  id: 'selectAll';
}

/**
 * Checking against `never` rules out ordinary options, so this section fits into a list with any
 * type of item.
 */
export const SELECT_ALL_SECTION = {
  key: 'selectAll',
  title: null,
  data: [{ id: 'selectAll' }],
} satisfies SelectionSection<never>;

const isSelectAll = (item: { id: string }): item is SelectAll => item.id === 'selectAll';

const getId = ({ id }: { id: string }) => id;

interface Props<Item> {
  sections: readonly SelectionSection<Item>[];
  /**
   * The first render covers this many rows plus two cells per section, since React Native counts a
   * header and a footer for each. A count of 40 with 3 sections gives 46.
   */
  count: number;
  areAllSelected: boolean;
  onSelectAll: () => void;
  renderHeader: (title: string) => ReactElement;
  renderRow: (item: Item, hasBorder: boolean) => ReactElement;
  children: ReactNode;
}

/** Lists the options of a filter. Shows `children`, such as a "Done" button, below the list. */
export function SelectionList<Item extends { id: string }>({
  sections,
  count,
  areAllSelected,
  onSelectAll,
  renderHeader,
  renderRow,
  children,
}: Props<Item>) {
  // The last row of a section gets no border: with three rows, only indexes 0 and 1 have one. The
  // "Select All" row takes its state from `areAllSelected`, so that value must stay in the
  // dependencies, or the checkbox would show an old state.
  const renderItem = useCallback(
    ({
      item,
      index,
      section,
    }: {
      item: Item | SelectAll;
      index: number;
      section: SelectionSection<Item>;
    }) =>
      isSelectAll(item) ? (
        <SelectAllRow selected={areAllSelected} onChange={onSelectAll} />
      ) : (
        renderRow(item, index < section.data.length - 1)
      ),
    [areAllSelected, onSelectAll, renderRow],
  );
  return (
    <Box flex={1} backgroundColor="qz-color-surface-default">
      <SectionList
        sections={sections}
        keyExtractor={getId}
        initialNumToRender={count + sections.length * 2}
        stickySectionHeadersEnabled={false}
        renderSectionHeader={({ section: { title } }) =>
          title === null ? null : renderHeader(title)
        }
        renderItem={renderItem}
        ListFooterComponent={<Box height={SECTION_FOOTER_BOTTOM_PADDING * 8} />}
      />
      {children}
    </Box>
  );
}
