/*
 * Shows the button that opens the dashboard's settings, and reports each press before it opens
 * them.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button } from '~/component-library';
import type { FragmentType } from '~/graphql/getFragment';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { CustomizeDashboardButton_ViewerFragmentDoc } from './Around.generated';

interface Props {
  viewer: FragmentType<typeof CustomizeDashboardButton_ViewerFragmentDoc> | null | undefined;
  hasLoaded: boolean;
  /**
   * Leaving this out gives the secondary look, the same as false.
   */
  customizeDashboardButtonPrimaryOn?: boolean;
}

function customize(): void {
  trackEvent('Customize Dashboard Button Pressed');
  void openModal(Route.AppModal_CustomizeDashboard);
}

export function CustomizeDashboardButton({ hasLoaded, customizeDashboardButtonPrimaryOn }: Props) {
  // `DashboardScreen` passes its `mayLoadAll` here, so the button waits for the same signal as the
  // other content below the cards.
  if (!hasLoaded) return null;
  return (
    <Box mh={2} mb={3}>
      <Button
        label="Customize My Dashboard"
        variant={customizeDashboardButtonPrimaryOn ? 'primary' : 'secondary'}
        width="full-width"
        onPress={customize}
      />
    </Box>
  );
}
