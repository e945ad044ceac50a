/*
 * Shows a set of slides in one of two ways. When animated, `Playing` gives each slide an equal
 * share of the total time and continues after the last one. In the still form, the same slides
 * become the pages of a carousel and the user decides when to go on. The two exported components
 * only add their slides, their total time and, in one case, confetti.
 */
import { useState } from 'react';
import {
  Box,
  Pictogram,
  ScreenTitle,
  useConfetti,
  useMediaQueries,
  type PictogramName,
} from '~/component-library';
import { PagedCarousel } from '~/components/carousel/PagedCarousel';
import { useTimeout } from '~/utilities/react/useTimeout';
import { Arriving } from '../Arriving';
import { Wrapper, type InterstitialProps } from './Wrapper';

interface Slide {
  /** The one in the middle, and one at either side. */
  objects: [PictogramName, PictogramName, PictogramName];
  /**
   * Also the key and the spoken label of the carousel page, so it must be unique within a show.
   */
  title: string;
  subtitle: string;
}

const EXPLAINER: Slide[] = [
  {
    objects: ['bankPrimary', 'cardConfirmation', 'savePiggyBank'],
    title: 'Let’s Link All Your Accounts',
    subtitle: 'Easily track your finances without jumping between apps',
  },
  {
    objects: ['shield', 'phoneLocked', 'secureData'],
    title: 'It’s Easy & Secure',
    subtitle: 'Velmor Money partners with Plaid to securely connect your accounts',
  },
  {
    objects: ['cancelForMe', 'closerLook', 'recurring'],
    title: 'Find Unwanted Subscriptions',
    subtitle: 'Connecting your accounts allows you to track and cancel subscriptions',
  },
];

const HIGHLIGHTS: Slide[] = [
  {
    objects: ['budgeting', 'billLower', 'creditScore'],
    title: 'Money-Saving Tools',
    subtitle: 'Access tools for budgeting, reducing bills, credit monitoring and more',
  },
  {
    objects: ['recurring', 'payday', 'spendReport'],
    title: 'Track Bills & Earnings',
    subtitle: "Always know what's coming up and where your money is going",
  },
  {
    objects: ['celebrate', 'rewards', 'monthlyEarnings'],
    title: 'Treat Yourself Worry-Free',
    subtitle: 'See your finances at a glance so you can spend with confidence',
  },
];

function useSlideSize() {
  const { screenWidth, screenHeight, isSmallScreen } = useMediaQueries();
  // Both forms use this size. A regular screen of 400 by 800 gives a slide of 360 by 496.
  return { width: screenWidth * (isSmallScreen ? 0.8 : 0.9), height: screenHeight * 0.62 };
}

function SlideView({ objects: [middle, left, right], title, subtitle }: Slide) {
  const { width, height } = useSlideSize();
  // The smaller limit wins, so that the circle fits the width and still leaves room for the title.
  // For a slide of 360 by 496, that is about 288 from the height instead of 324 from the width.
  const size = Math.min(width * 0.9, height * 0.58);
  return (
    <Box width={width} height={height} gap={3} alignItems="center" justifyContent="center">
      <Box
        width={size}
        height={size}
        alignItems="center"
        justifyContent="center"
        backgroundColor="qz-color-fill-accent"
        style={{ borderRadius: size / 2 }}
      >
        <Pictogram name={middle} size={size * 0.55} />
        <Box position="absolute" top={0} left={0}>
          <Pictogram name={left} size={size * 0.32} />
        </Box>
        <Box position="absolute" bottom={0} right={0}>
          <Pictogram name={right} size={size * 0.32} />
        </Box>
      </Box>
      <ScreenTitle align="center" title={title} description={subtitle} />
    </Box>
  );
}

interface ShowProps extends InterstitialProps {
  slides: Slide[];
  duration: number;
}

function Playing({ slides, duration, onContinue }: ShowProps) {
  const [index, setIndex] = useState(0);
  // The last slide calls `onContinue` instead of raising the index, so the index stays within the
  // list.
  const isLast = index === slides.length - 1;
  return (
    <Wrapper>
      <Timed
        key={index}
        ms={duration / slides.length}
        onEnd={isLast ? onContinue : () => setIndex(index + 1)}
      >
        <SlideView {...slides[index]!} />
      </Timed>
    </Wrapper>
  );
}

/**
 * The parent gives it a new key for each slide, which mounts it again. Without that, neither the
 * timeout nor the arrival animation would start over.
 */
function Timed(props: { ms: number; onEnd: () => void; children: React.ReactNode }) {
  useTimeout(props.onEnd, props.ms);
  return <Arriving>{props.children}</Arriving>;
}

/** Plays its slides for `duration` and continues; the still form is swiped through. */
function RiveWrapper(props: ShowProps) {
  // Must stay above the early return, because hooks have to run in the same order on each render.
  const size = useSlideSize();
  if (!props.isStill) return <Playing {...props} />;
  return (
    <Wrapper onContinue={props.onContinue}>
      <PagedCarousel
        {...size}
        data={props.slides}
        loop={false}
        accessibilityLabel="Introduction"
        keyExtractor={({ title }) => title}
        getPageLabel={({ title }) => title}
        renderItem={({ item }) => <SlideView {...item} />}
      />
    </Wrapper>
  );
}

export const FLAExplainer = (props: InterstitialProps) => (
  <RiveWrapper {...props} slides={EXPLAINER} duration={21_000} />
);

export function FeatureHighlight(props: InterstitialProps) {
  const { startConfetti, confettiNode } = useConfetti();
  // Each of the three slides lasts about 4167 ms, so the last one appears after about 8333 ms and
  // the confetti follows roughly 670 ms later. A change to `duration` or to the number of slides
  // shifts that moment. The still form has no fixed timing and gets no confetti.
  useTimeout(startConfetti, props.isStill ? null : 9000);
  return (
    <>
      <RiveWrapper {...props} slides={HIGHLIGHTS} duration={12_500} />
      {confettiNode}
    </>
  );
}
