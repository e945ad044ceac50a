/*
 * Renders the scrolling part of the sectioned sheet in one of three states: a loader, search
 * results followed by a row for creating a tag, or the recent and other sections. It keeps no
 * selection of its own and passes the parent's `tagState` and `onToggle` on to the rows.
 */
import {
  Box,
  ContentRow,
  ScreenLoader,
  ScrollBox,
  SectionHeader,
  useMediaQueries,
} from '~/component-library';
import { useVisibleTransactionTags } from '~/components/transactions/tags/useVisibleTransactionTags';
import { SCROLLVIEW_KEYBOARD_PROPS } from '~/config/SCROLLVIEW_KEYBOARD_PROPS';
import { TagRows } from './TagRows';
import type { useApplyTransactionTagsData } from './useApplyTransactionTagsData';

interface Props {
  data: ReturnType<typeof useApplyTransactionTagsData>;
  search: string;
  tagState: Readonly<Record<string, boolean>>;
  onToggle: (id: string, isSelected: boolean) => void;
  onCreate: (name: string) => void;
}

/**
 * Upper limit next to half the screen: a height of 700 gives min(350, 400) = 350, and a height of
 * 1000 gives 400.
 */
const MAX_HEIGHT = 400;

export function ApplyTagsSheetSectionedInner({
  data,
  search,
  tagState,
  onToggle,
  onCreate,
}: Props) {
  const { screenHeight } = useMediaQueries();
  const { fetching, allTags, recentlyUsedTags, notRecentlyUsedTags } = data;
  const { tags } = useVisibleTransactionTags(allTags);
  // A search of only spaces counts as no search, and a tag created from the search gets no outer
  // spaces.
  const text = search.trim();

  // Limited to loads without any tags yet, so that a refetch does not replace a list that is
  // already shown.
  if (fetching && allTags.length === 0) {
    return (
      <Box minHeight={screenHeight / 4} backgroundColor="qz-color-fill-default">
        <ScreenLoader loading />
      </Box>
    );
  }

  const rows = { tagState, onToggle };
  // Matches any part of the name and ignores case, so "OO" finds "Food".
  const found = tags?.filter(({ tagName }) => tagName.toLowerCase().includes(text.toLowerCase()));
  // Without recent tags both headings are left out, and the other tags form one plain list.
  const hasRecent = recentlyUsedTags.length > 0;
  return (
    <ScrollBox
      {...SCROLLVIEW_KEYBOARD_PROPS}
      flexGrow={0}
      maxHeight={Math.min(screenHeight / 2, MAX_HEIGHT)}
    >
      {text ? (
        <>
          <TagRows tags={found ?? []} {...rows} />
          <ContentRow
            border
            icon="add"
            label={`Create "${text}" tag`}
            onPress={() => onCreate(text)}
          />
        </>
      ) : (
        <>
          {hasRecent && <SectionHeader label="Recently used tags" />}
          <TagRows tags={recentlyUsedTags} {...rows} />
          {hasRecent && notRecentlyUsedTags.length > 0 && <SectionHeader label="Other tags" />}
          <TagRows tags={notRecentlyUsedTags} {...rows} />
        </>
      )}
    </ScrollBox>
  );
}
