/*
 * Lays out steps in a column with a dot beside each and draws one dashed line behind the dots.
 * Each step's content reports its height after layout; `getLine` and `dotCenterInStep` turn these
 * heights into the positions of the line and the dots. The first render therefore works with
 * heights of 0 and is corrected once the measurements arrive.
 */
import { type ReactNode, useState } from 'react';
import { Box, Row, Text, useBaseToPxUnits } from '~/component-library';
import {
  DASH_HEIGHT,
  DOT_SIZE,
  dotCenterInStep,
  getLine,
  IN_PROGRESS_SHADOW_SIZE as HALO,
  MIN_STEP_HEIGHT,
} from './progressLineGeometry';

interface Step {
  id: string;
  status: string;
  /**
   * Replaces `text` unless it is null or undefined.
   */
  content?: ReactNode;
  text?: string;
}

/**
 * Used both as the column's gap and, in pixels, for `getLine`. If the two differed, the line would
 * miss the dots.
 */
const CONTENT_GAP_BASE = 1.5;
const ROUND = 'qz-dimension-border-radius-round';

/**
 * Takes the same square with or without the halo, so a dot stays put when its step becomes
 * current. The halo is a box of its own, which keeps its low opacity off the dot.
 */
export const ProgressCircleIndicator = ({ inProgress }: { inProgress: boolean }) => (
  <Box width={HALO} height={HALO} alignItems="center" justifyContent="center">
    {inProgress && (
      <Box
        position="absolute"
        width={HALO}
        height={HALO}
        borderRadius={ROUND}
        color="qz-color-text-default"
        style={{ opacity: 0.1 }}
      />
    )}
    <Box
      width={DOT_SIZE}
      height={DOT_SIZE}
      b={1}
      borderColor="qz-color-fill-bold"
      borderRadius={ROUND}
      color={inProgress ? 'qz-color-fill-bold' : 'qz-color-fill-default'}
    />
  </Box>
);

/** A vertical list of steps. Each step has a dot, and a dashed line connects the dots. */
export function VerticalProgressLine({ steps }: { steps: readonly Step[] }) {
  // Keyed by step id, so ids must be unique. Updates build on the previous state, because several
  // steps can report their layout before the next render.
  const [heights, setHeights] = useState<Partial<Record<string, number>>>({});
  const gap = useBaseToPxUnits()(CONTENT_GAP_BASE);
  // Must stay below the hooks, which have to run for an empty list too.
  if (steps.length === 0) return null;
  const line = getLine(
    steps.map(({ id }) => heights[id] ?? 0),
    gap,
  );

  return (
    <Box mb={2} gap={CONTENT_GAP_BASE}>
      <Box
        position="absolute"
        top={line.top}
        left={5.5}
        height={line.length}
        justifyContent="space-between"
      >
        {Array.from({ length: line.dashes }, (_, dash) => (
          <Box key={dash} width={1} height={DASH_HEIGHT} color="qz-color-fill-bold" />
        ))}
      </Box>
      {steps.map(({ id, status, content, text }) => (
        <Row key={id} minHeight={MIN_STEP_HEIGHT} alignItems="flex-start" pl={3.5}>
          <Box
            position="absolute"
            left={(DOT_SIZE - HALO) / 2}
            top={dotCenterInStep(heights[id] ?? 0) - HALO / 2}
          >
            <ProgressCircleIndicator inProgress={status === 'current'} />
          </Box>
          <Box
            flex={1}
            minHeight={DOT_SIZE}
            onLayout={({ nativeEvent: { layout } }) =>
              setHeights((known) => ({ ...known, [id]: layout.height }))
            }
          >
            {content ?? <Text.LabelRegular mv={1}>{text}</Text.LabelRegular>}
          </Box>
        </Row>
      ))}
    </Box>
  );
}
