/*
 * Closes the review with an animated flame, the streak count and a Finish button. The count
 * already includes this week while the streak entry is being handled, and falls back to the stored
 * count if that fails. The tap zones still lead to the neighboring steps.
 */
import { DateTime } from 'luxon';
import { Path } from 'react-native-svg';
import { Box, Button, ScreenTitle, useIsScreenReaderEnabled } from '~/component-library';
import { At } from '~/components/pictures/ink';
import { Scene, type SceneLayer } from '~/components/pictures/Scene';
import { EMBER_PATH, INNER_FLAME, OUTER_FLAME } from '~/components/streaks/flame';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { StepNavigation } from '../frame/StepNavigation';
import { TapZoneWrapper } from '../frame/TapZoneWrapper';
import type { StepProps } from '../StepProps';
import { useStreakEntry } from './useStreakEntry';

/**
 * The x position doubles as the key, so each ember needs its own.
 */
const EMBERS = [
  [4, 12],
  [62, 8],
].map(([x = 0, y = 0]) => (
  <At key={x} x={x} y={y} scale={0.55}>
    <Path d={EMBER_PATH} fill="#FFE3A8" />
  </At>
));

/**
 * The time ranges overlap, so each layer starts before the previous one has finished: the inner
 * flame at 0.2, while the outer one runs until 0.4.
 */
const FLAME: SceneLayer[] = [
  { drawing: OUTER_FLAME, from: { y: 30, scale: 0.3 }, during: [0, 0.4] },
  { drawing: INNER_FLAME, from: { y: 20, scale: 0.5 }, during: [0.2, 0.55] },
  { drawing: EMBERS, from: { y: 24, scale: 0.5 }, during: [0.35, 0.9] },
];

/**
 * Luxon counts Monday as 1 and Sunday as 7, so the result runs from 7 on a Monday to 1 on a Sunday
 * and is never 0. It follows the device's local time zone.
 */
const getDaysUntilNextMonday = () => 8 - DateTime.local().weekday;

export function End({ viewer, onPrevious, onNext }: StepProps) {
  const closeModal = useCloseModal();
  const { currentStreakCount: stored, hasCompletedStreakThisWeek: isAdded } = viewer.streak;
  // With a stored streak of 3 that lacks this week, this is 4. If the week is already counted, the
  // stored number stands, so it isn't added twice.
  const withThisWeek = isAdded ? stored : stored + 1;
  const hasFailed = useStreakEntry(isAdded, withThisWeek);
  // StepNavigation brings its own Finish button when a screen reader is on, so the separate one
  // below is left out then.
  const hasNavigation = useIsScreenReaderEnabled();
  const days = getDaysUntilNextMonday();
  const praise = `{Nice job! You added a week to your streak. Check back in ${days} ${days === 1 ? 'day' : 'days'} for your next review., {color: qz-color-text-subtle}}`;

  return (
    <>
      <TapZoneWrapper onPrevious={onPrevious} onNext={onNext}>
        <Box flex={1} gap={2} justifyContent="center">
          <Scene
            layers={FLAME}
            width={130}
            height={130}
            alignSelf="center"
            accessible
            accessibilityRole="image"
            accessibilityLabel="Flame graphic celebrating your continued streak"
          />
          <ScreenTitle
            mh={3}
            align="center"
            title={`{${hasFailed ? stored : withThisWeek} week streak, {color: qz-color-text-brand-bold}}`}
            description={hasFailed ? undefined : praise}
          />
        </Box>
      </TapZoneWrapper>
      <Box p={3}>
        {!hasNavigation && <Button label="Finish" onPress={closeModal} />}
        <StepNavigation onPrevious={onPrevious} onNext={onNext} onFinish={closeModal} />
      </Box>
    </>
  );
}
