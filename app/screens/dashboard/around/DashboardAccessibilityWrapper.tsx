/*
 * Marks the dashboard as busy for screen readers until it has loaded. The loading label and hint
 * are present only during that time, so they don't describe the finished screen.
 */
import type { ReactNode } from 'react';
import { Box } from '~/component-library';

const LOADING = {
  accessibilityLabel: 'The Dashboard screen is currently loading',
  accessibilityHint:
    'On the Dashboard, you can see your current spend for the month as well as a snapshot of all of your accounts.',
};

export const DashboardAccessibilityWrapper = (props: {
  hasLoaded: boolean;
  children: ReactNode;
}) => (
  <Box flex={1} accessibilityState={{ busy: !props.hasLoaded }} {...(!props.hasLoaded && LOADING)}>
    {props.children}
  </Box>
);
