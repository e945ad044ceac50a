/*
 * Shows a set of illustrated slides in a paged carousel above a continue footer. Two exported
 * pages differ only in the fixed slide list that they hand to the same carousel, which spreads
 * each entry into the slide view as props. The carousel and each slide take their size from the
 * same hook, so a slide fills exactly the page reserved for it. Titles double as React keys and
 * page labels, so they must be unique within a list.
 */
import type { ComponentType } from 'react';
import { Box, ScreenTitle, useMediaQueries } from '~/component-library';
import { PagedCarousel } from '~/components/carousel/PagedCarousel';
import {
  CancelSubs,
  ComingUpSoon,
  EasyAndSecure,
  LinkAccounts,
  SafeToSpend,
  ToolsToSave,
} from './illustrations';
import { ContinueFooter, Wrapper } from './Wrapper';

export interface Slide {
  image: ComponentType<{ size: number }>;
  /** The maximum width of the illustration, as a fraction of the slide's width. */
  scale: number;
  title: string;
  subtitle: string;
}

export const EXPLAINER_SLIDES: Slide[] = [
  {
    image: LinkAccounts,
    scale: 0.9,
    title: 'Let’s Link All Your Accounts',
    subtitle: 'Easily track your finances without jumping between apps',
  },
  {
    image: EasyAndSecure,
    scale: 1,
    title: 'It’s Easy & Secure',
    subtitle: 'Velmor Money partners with Plaid to securely connect your accounts',
  },
  {
    image: CancelSubs,
    scale: 0.9,
    title: 'Find Unwanted Subscriptions',
    subtitle: 'Connecting your accounts allows you to track and cancel subscriptions',
  },
];

export const HIGHLIGHT_SLIDES: Slide[] = [
  {
    image: ToolsToSave,
    scale: 1,
    title: 'Money-Saving Tools',
    subtitle: 'Access tools for budgeting, reducing bills, credit monitoring and more',
  },
  {
    image: ComingUpSoon,
    scale: 1,
    title: 'Track Bills & Earnings',
    subtitle: "Always know what's coming up and where your money is going",
  },
  {
    image: SafeToSpend,
    scale: 1,
    title: 'Treat Yourself Worry-Free',
    subtitle: 'See your finances at a glance so you can spend with confidence',
  },
];

/**
 * Both sides derive from the screen, so the slides resize when the screen dimensions change. For
 * example, a 400 by 800 screen that is not small gives slides of 360 by 544.
 */
function useSlideSize() {
  const { screenWidth, screenHeight, isSmallScreen } = useMediaQueries();
  return { width: screenWidth * (isSmallScreen ? 0.8 : 0.9), height: screenHeight * 0.68 };
}

export function SlideView({ image: Image, scale, title, subtitle }: Slide) {
  const { width, height } = useSlideSize();
  const { isSmallScreen } = useMediaQueries();
  // The illustration gets 60% of the slide's height and must not outgrow it. With a slide of 360
  // by 544 the stage is 326.4, so a scale of 0.9 gives 324, while a scale of 1 would give 360 and
  // is capped at 326.4.
  const stage = height * 0.6;
  return (
    <Box width={width} height={height} justifyContent="center">
      <Box height={stage} alignItems="center" justifyContent="center">
        <Image size={Math.min(width * scale, stage)} />
      </Box>
      <ScreenTitle mt={isSmallScreen ? 2 : 3} align="center" title={title} description={subtitle} />
    </Box>
  );
}

interface Props {
  onContinue: () => void;
}

const SlideCarousel = ({ slides, onContinue }: Props & { slides: Slide[] }) => (
  <Wrapper footer={<ContinueFooter onContinue={onContinue} />}>
    <PagedCarousel
      {...useSlideSize()}
      data={slides}
      accessibilityLabel="Introduction"
      keyExtractor={({ title }) => title}
      getPageLabel={({ title }) => title}
      renderItem={({ item }) => <SlideView {...item} />}
    />
  </Wrapper>
);

export const FLAExplainer = (props: Props) => (
  <SlideCarousel {...props} slides={EXPLAINER_SLIDES} />
);

export const FeatureHighlightStatic = (props: Props) => (
  <SlideCarousel {...props} slides={HIGHLIGHT_SLIDES} />
);
