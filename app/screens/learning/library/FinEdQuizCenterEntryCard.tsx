/*
 * Promotes one quiz as a large card, under a header whose link opens the list of all content,
 * already filtered to quizzes.
 */
import { Box } from '~/component-library';
import { FinEdCarouselHeaderWithLink } from '~/components/learning/FinEdCarouselHeader';
import { readItems } from '~/components/learning/FinEdItem';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { FinEdLargeContentItemCard } from './contentCards';
import { FinEdQuizCenterEntryCardFragmentDoc as Fragment } from './Learning.generated';
import { useNavigateToAllContentL2 } from './libraryNavigation';

export function FinEdQuizCenterEntryCard({ viewer }: { viewer: FragmentType<typeof Fragment> }) {
  // Only the first item is used, even if the server sends more.
  const [item] = readItems(
    getFragment(Fragment, viewer).financialEducationCenter.quizCenterEntryCard,
  );
  const showQuizzes = useNavigateToAllContentL2({ initialFilter: 'quiz' });
  // Without a quiz the header goes too. The navigation hook above has to run before this return.
  if (!item) return null;
  return (
    <Box>
      <FinEdCarouselHeaderWithLink
        title="Take A Quiz"
        linkLabel="View quizzes"
        onLinkPress={showQuizzes}
      />
      <Box ph={2} pv={1.5}>
        <FinEdLargeContentItemCard item={item} entryPoint="Learning" />
      </Box>
    </Box>
  );
}
