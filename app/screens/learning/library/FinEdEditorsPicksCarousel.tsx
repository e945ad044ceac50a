/*
 * Shows the editors' picks as a carousel whose sections are columns of up to three cards, not
 * single cards. The flat list from the viewer's fragment is cut into groups first, and the
 * carousel then treats each group as one section.
 */
import { Box } from '~/component-library';
import { FinEdCarouselBase } from '~/components/learning/FinEdCarouselBase';
import { readItems } from '~/components/learning/FinEdItem';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { FinEdHorizontalContentCard } from './contentCards';
import { FinEdEditorsPicksCarouselFragmentDoc as Fragment } from './Learning.generated';
import { useNavigateToAllContentL2 } from './libraryNavigation';

const GROUP_SIZE = 3;
/**
 * Every column has this fixed width, also a last one that isn't full, because the snap interval
 * below relies on it: 300 + 16 = 316.
 */
const GROUP_WIDTH = 300;

export function FinEdEditorsPicksCarousel({ viewer }: { viewer: FragmentType<typeof Fragment> }) {
  const items = readItems(
    getFragment(Fragment, viewer).financialEducationCenter.editorsPicksContent,
  );
  // Seven items give ceil(7 / 3) = 3 groups, cut at 0–3, 3–6 and 6–9; `slice` stops at the end, so
  // the last group holds one item. No items give no groups.
  const groups = Array.from({ length: Math.ceil(items.length / GROUP_SIZE) }, (_, index) =>
    items.slice(index * GROUP_SIZE, (index + 1) * GROUP_SIZE),
  );
  return (
    <FinEdCarouselBase
      name="Editor's Picks"
      title="Readers' Favorites"
      entryPoint="Learning"
      linkLabel="View all"
      onLinkPress={useNavigateToAllContentL2()}
      snapToInterval={GROUP_WIDTH + 16}
      content={groups}
      renderSection={(group, index) => (
        <Box key={`group-${index}`} width={GROUP_WIDTH} gap={2}>
          {group.map((item, position) => (
            <FinEdHorizontalContentCard
              key={item.id}
              item={item}
              entryPoint="Learning"
              carousel="EditorsPicks"
              carouselPosition={position}
            />
          ))}
        </Box>
      )}
    />
  );
}
