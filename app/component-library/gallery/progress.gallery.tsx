/*
 * Builds the samples for progress rows, bars, rings and confetti. Bars and rows count progress
 * from 0 to 100, rings from 0 to 1: on the cover, 40 for the bar and 0.4 for the ring stand for
 * the same share. The texts beside them are plain strings that nothing computes, so a changed
 * progress needs its labels changed too. `Waiting` and `Celebration` are components because they
 * hold state or a ref.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Button } from '../button/Button';
import { Confetti, type ConfettiHandle } from '../confetti/Confetti';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { ContentRowProgress } from '../progress/ContentRowProgress';
import { ProgressBar } from '../progress/ProgressBar';
import { ProgressRing } from '../ring/ProgressRing';
import { ProgressRingCategory } from '../ring/ProgressRingCategory';
import type { GalleryFamily } from './GalleryFamily';
import { OnCover } from './OnCover';

const ignore = () => {};

/**
 * `p` sets both the padding and the gap between children. The rows leave it out and so lie flush
 * against each other and the edge, where `overflow` clips them to the rounded corners; bars and
 * rings pass 2.
 */
const Panel = ({ children, p }: { children: ReactNode; p?: number }) => (
  <Box
    color="qz-color-fill-default"
    borderRadius="qz-dimension-border-radius-large"
    overflow="hidden"
    p={p}
    gap={p}
  >
    {children}
  </Box>
);

/**
 * The confetti is started through its ref, not by a prop. It lies over the button, so its box has
 * `pointerEvents="none"`; without that it could take the presses meant for the button. The outer
 * box cuts off what falls below a height of 160.
 */
function Celebration() {
  // Null until `Confetti` has mounted, which is why the call uses `?.` and a press before that
  // does nothing.
  const confetti = useRef<ConfettiHandle>(null);
  return (
    <Box height={160} overflow="hidden">
      <Button label="Celebrate" onPress={() => confetti.current?.start()} />
      <Box position="absolute" top={0} left={0} pointerEvents="none">
        <Confetti ref={confetti} />
      </Box>
    </Box>
  );
}

/**
 * Shows a bar that moves by time, with a limit of 95, until the button forces it to complete.
 * `isDone` is not set back, so a second run takes a fresh mount.
 */
function Waiting() {
  const [isDone, setIsDone] = useState(false);
  return (
    <>
      <ProgressBar isAnimated durationInSeconds={30} maxPercent={95} forceComplete={isDone} />
      <Button variant="secondary" label="Complete" onPress={() => setIsDone(true)} />
    </>
  );
}

/**
 * The numbers in the rows agree with each other. $364 of $300 is 121% and $64 over, which also
 * shows progress past the full mark; $412 of $600 is 69% with $188 left; $4,650 with $350 to go is
 * 93% of $5,000. The largest ring is labelled with what is left but filled by what is spent:
 * $4,200 less $1,188 is $3,012, or 0.72. The first bar and the `Nothing` ring leave `progress` out
 * to show the default.
 */
export const family: GalleryFamily = {
  title: 'Progress',
  variants: {
    rows: (
      <Panel>
        <ContentRowProgress
          label="Dining & Drinks"
          value={{ text: '$364', color: 'qz-color-text-semantic-metricWarning' }}
          variant="warning"
          progress={121}
          labelLeft="121% spent"
          labelRight="$64 over $300"
          border
        />
        <ContentRowProgress
          label="Groceries"
          value="$412"
          progress={69}
          labelLeft="69% spent"
          labelRight="$188 left of $600"
          border
        />
        <ContentRowProgress
          icon={{ name: 'savings', containerColor: 'qz-color-fill-iconContainer' }}
          label="Rainy Day Fund"
          value="$4,650"
          variant="success"
          progress={93}
          labelLeft="93% saved"
          labelRight="$350 to go"
          indicator="chevronRight"
          onPress={ignore}
        />
      </Panel>
    ),
    bars: (
      <Panel p={2}>
        <ProgressBar accessibilityLabel="Nothing yet" />
        <ProgressBar progress={1} labelRight="Just begun" />
        <ProgressBar progress={50} variant="primary" labelLeft="Half" />
        <ProgressBar progress={99} labelLeft="Nearly" />
        <ProgressBar progress={100} variant="success" labelLeft="Done" labelRight="$5,000" />
      </Panel>
    ),
    'on the cover': (
      <OnCover>
        <ProgressBar progress={40} variant="alwaysLight" labelLeft="Step 2" labelRight="of 5" />
        <Row mt={2}>
          <ProgressRing size="large" variant="primaryOnDark" progress={0.4} value="40%" />
        </Row>
      </OnCover>
    ),
    'on a light ground': (
      <Box color="white" p={2}>
        <ProgressBar progress={60} variant="alwaysDark" labelLeft="Step 3" labelRight="of 5" />
      </Box>
    ),
    waiting: (
      <Panel p={2}>
        <Waiting />
      </Panel>
    ),
    rings: (
      <Panel p={2}>
        <Row alignItems="center" wrap gap={2}>
          <ProgressRing size="xSmall" progress={0.25} iconKey="savings" label="Savings" />
          <ProgressRing size="small" progress={0.5} iconKey="savings" label="Savings" />
          <ProgressRing
            size="medium"
            progress={0.98}
            variant="success"
            iconKey="check"
            label="Goal"
          />
          <ProgressRing size="large" progress={0.2} value="20%" label="Utilization" />
        </Row>
        <Row alignItems="center" wrap gap={2}>
          <ProgressRing size="small" label="Nothing" />
          <ProgressRing size="small" progress={1} label="All" />
          <ProgressRingCategory
            size="small"
            progress={0.69}
            category="groceries"
            categoryColor="green600"
          />
          <ProgressRingCategory
            size="medium"
            progress={1.2}
            category="dining_drinks"
            categoryColor="#B4232C"
          />
        </Row>
        <ProgressRing
          size="xLarge"
          progress={0.72}
          variant="dataSecondary"
          label="Left to spend"
          value="$1,188"
          description="of $4,200"
        />
      </Panel>
    ),
    confetti: <Celebration />,
  },
};
