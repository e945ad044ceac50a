/*
 * Shows the streak details: the week strip in a coloured header, then the streak card and two
 * statistics. One query supplies the data for all of them, and nothing is drawn until its viewer
 * arrives. The close button only calls `onRequestClose`, so the parent decides how the sheet goes
 * away.
 */
import { useEffect } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import {
  Box,
  Card,
  CardTitle,
  Icon,
  type IconName,
  Pressable,
  Row,
  ScrollBoxIfNeeded,
  Text,
  useTheme,
} from '~/component-library';
import { Glow } from '~/components/pictures/Glow';
import { StreakBadge } from '~/components/streaks/StreakBadge';
import { StreaksCard } from '~/components/streaks/StreaksCard';
import { useQuery } from '~/graphql/useQuery';
import { getStreaksPreviousWeekVariables } from '~/models/streaks/getStreaksPreviousWeekVariables';
import { StreakDetailDocument } from './StreakDetail.generated';
import { StreakWeeksScroller } from './StreakWeeksScroller';

/**
 * Rendered before the header row, because later siblings paint on top of earlier ones. The sheet
 * includes it only in the light colour scheme.
 */
const GradientMeshStreaks = () => (
  <>
    <Glow color="#2F7D46" opacity={0.5} x={0} y={0} radius={0.8} />
    <Glow color="#FFBF51" opacity={0.15} x={1} y={1} radius={0.7} />
  </>
);

/**
 * The row is one accessible element, so a screen reader announces "Longest streak: 1 week" instead
 * of two separate texts. The sheet test finds the cards by this combined label.
 */
const StreakStatCard = ({
  icon,
  value,
  label,
}: {
  icon: IconName;
  /**
   * Already formatted, since only the caller knows the unit: a longest streak of 1 arrives as "1
   * week", and 0 as "0 weeks".
   */
  value: string;
  label: string;
}) => (
  <Box flex={1}>
    <Card>
      <Row p={2} gap={1.5} alignItems="center" accessible accessibilityLabel={`${label}: ${value}`}>
        <Icon name={icon} size={24} />
        <Box flex={1}>
          <Text.LabelSmall>{value}</Text.LabelSmall>
          <Text.CaptionRegular color="qz-color-text-subtle">{label}</Text.CaptionRegular>
        </Box>
      </Row>
    </Card>
  </Box>
);

export function StreaksDetailSheet({ onRequestClose }: { onRequestClose: () => void }) {
  const isLight = useTheme().colorScheme === 'light';
  // The variables cover the week before the current one. On 2025-03-12, they include 2025-03-03
  // and 2025-03-10 as its limits.
  const [{ data }] = useQuery({
    query: StreakDetailDocument,
    variables: getStreaksPreviousWeekVariables(),
    isEssential: true,
  });
  // Must stay above the early return, because React needs the same hooks in the same order on
  // every render. The empty dependency list ties the event to the mount, so it is sent even if the
  // data has not arrived.
  useEffect(() => trackEvent('Streak Details Viewed'), []);
  const viewer = data?.viewer;
  // Past this point the viewer exists, so the code below reads the streak without further checks.
  if (!viewer) return null;
  const { longestStreakCount: longest, totalEntries, completedWeekStartDates } = viewer.streak;

  return (
    <ScrollBoxIfNeeded backgroundColor="qz-color-surface-subtle">
      <Box pb={8} backgroundColor="qz-color-surface-sunbeam-end">
        {isLight && <GradientMeshStreaks />}
        <Row mt={3} mh={3} mb={4} alignItems="center">
          <Box flex={1} alignItems="flex-start">
            <StreakBadge isSheetBadge />
          </Box>
          <Text.LabelRegular
            flex={1}
            align="center"
            color="qz-color-text-alwaysLight"
            accessibilityRole="header"
          >
            Streak
          </Text.LabelRegular>
          <Box flex={1} alignItems="flex-end">
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="Close"
              hitSlop={12}
              onPress={onRequestClose}
            >
              <Icon name="close" size={24} color="qz-color-icon-alwaysLight" />
            </Pressable>
          </Box>
        </Row>
        <StreakWeeksScroller completedWeekStartDates={completedWeekStartDates} />
      </Box>
      <Box mt={-4} mh={2} mb={3}>
        <Box mb={4}>
          <StreaksCard viewer={viewer} placement="sheet" />
        </Box>
        <CardTitle title="Your Streak" />
        <Row gap={2}>
          <StreakStatCard
            icon="streakFlame"
            value={longest === 1 ? '1 week' : `${longest} weeks`}
            label="Longest streak"
          />
          <StreakStatCard icon="play" value={String(totalEntries)} label="Total reviews" />
        </Row>
      </Box>
    </ScrollBoxIfNeeded>
  );
}
