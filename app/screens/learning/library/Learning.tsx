/*
 * Builds the Learning tab: a gradient and a header that are always there, and below them the
 * library of carousels. `Library` runs one query for the whole page and passes the viewer to the
 * sections, each of which reads its own fragment from it. Sections without content hide
 * themselves, so this code doesn't check for empty lists.
 */
import { Box, GradientSurfaceSunbeam, ScrollBox, Text } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { HomeScreenPseudoHeader } from '~/navigation/frames/topTabs/HomeScreenPseudoHeader';
import { FinEdCategoryCarousel } from './FinEdCategoryCarousel';
import { FinEdEditorsPicksCarousel } from './FinEdEditorsPicksCarousel';
import { FinEdExploreCategoriesCarousel } from './FinEdExploreCategoriesCarousel';
import { FinEdQuizCenterEntryCard } from './FinEdQuizCenterEntryCard';
import { FinEdRadialHeroCarousel } from './FinEdRadialHeroCarousel';
import { LearningScreenDocument } from './Learning.generated';
import { LearningCenterHeader } from './LearningCenterHeader';
import { LearningSkeleton } from './LearningSkeleton';

/**
 * Sets the order of the category carousels at the end of the page.
 */
const CATEGORIES = ['budgeting', 'credit', 'investing', 'debt'] as const;

/**
 * The light background starts this many px below the top of the content, behind the first carousel.
 */
const PAPER_TOP = 315;

function Library() {
  // With 'cache-first', a cached answer is used without a new request, so coming back to the tab
  // doesn't reload the page.
  const [{ data }] = useQuery({
    query: LearningScreenDocument,
    requestPolicy: 'cache-first',
    isEssential: true,
  });
  const viewer = data?.viewer;
  // Covers loading as well as an answer without a viewer. The sections below can therefore rely on
  // a viewer.
  if (!viewer) return <LearningSkeleton />;
  // The light background lies inside the scrolled content, so it moves with the cards, and it
  // comes first so that they are drawn over it.
  return (
    <ScrollBox flex={1}>
      <Box
        position="absolute"
        top={PAPER_TOP}
        bottom={0}
        left={0}
        right={0}
        backgroundColor="qz-color-surface-subtle"
      />
      <Box pt={2} ph={2}>
        <Text.HeadingRegular
          align="center"
          color="qz-color-text-alwaysLight"
          accessibilityRole="header"
        >
          {'Master your money, \nempower your future'}
        </Text.HeadingRegular>
      </Box>
      <FinEdRadialHeroCarousel viewer={viewer} />
      <Box pv={3} gap={3.5}>
        <FinEdExploreCategoriesCarousel entryPoint="Learning" />
        <FinEdEditorsPicksCarousel viewer={viewer} />
        <FinEdQuizCenterEntryCard viewer={viewer} />
        {CATEGORIES.map((category) => (
          <FinEdCategoryCarousel key={category} viewer={viewer} category={category} />
        ))}
      </Box>
    </ScrollBox>
  );
}

/**
 * `Library` is separate so that its skeleton replaces only the library, while the header stays in
 * place.
 */
export const Learning = () => (
  <>
    <GradientSurfaceSunbeam height={375} />
    <HomeScreenPseudoHeader
      title={
        <LearningCenterHeader
          headerText="Learning"
          color="qz-color-text-alwaysLight"
          iconColor="qz-color-icon-alwaysLight"
        />
      }
    />
    <Library />
  </>
);
