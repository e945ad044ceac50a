import { useState, type ReactNode } from 'react';
import { useReducedMotion } from '~/component-library';
import { useTimeout } from '~/utilities/react/useTimeout';
import { Arriving } from '../Arriving';
import { SlideView, type Slide } from './slides';
import { Wrapper } from './Wrapper';

interface Props {
  source: Slide[];
  /** The total time for all slides in `source`, in ms. */
  duration: number;
  onContinue: () => void;
  continueOnComplete?: boolean;
  staticComponent?: ReactNode;
  isStill?: boolean;
}

function PlayingSlide({ slide, ms, onEnd }: { slide: Slide; ms: number; onEnd: () => void }) {
  useTimeout(onEnd, ms);
  return (
    <Arriving>
      <SlideView {...slide} />
    </Arriving>
  );
}

/**
 * Shows the slides in `source` one after the other. If animations are off, shows `staticComponent`
 * instead.
 */
export function RiveWrapper(props: Props) {
  const { source, duration, continueOnComplete = false, staticComponent = null } = props;
  const [index, setIndex] = useState(0);
  if (useReducedMotion() || props.isStill) return staticComponent;

  const next = () => {
    if (index < source.length - 1) setIndex(index + 1);
    else if (continueOnComplete) props.onContinue();
  };
  return (
    <Wrapper>
      <PlayingSlide key={index} slide={source[index]!} ms={duration / source.length} onEnd={next} />
    </Wrapper>
  );
}
