/*
 * Places the journey card in the dashboard's margins, with one viewer serving both of its viewer
 * props.
 */
import { memo } from 'react';
import { Box } from '~/component-library';
import type { DashboardCardProps } from '~/components/dashboard/cardTypes';
import { JourneyCard } from '~/components/journey/JourneyCard';

/**
 * `memo` skips rendering while the viewer reference is unchanged.
 */
export const DashboardJourneyCard = memo(function DashboardJourneyCard({
  viewer,
}: DashboardCardProps) {
  return (
    <Box mh={2}>
      <JourneyCard viewer={viewer} dashboardViewer={viewer} />
    </Box>
  );
});
