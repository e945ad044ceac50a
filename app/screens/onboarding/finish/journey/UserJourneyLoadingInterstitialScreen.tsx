/*
 * Shows a short waiting page while the first dashboard layout is stored, and then continues by
 * itself.
 */
import { Box, ScreenTitle, useReducedMotion } from '~/component-library';
import { LoadingShapes } from '~/components/onboarding/LoadingShapes';
import { useTimeout } from '~/utilities/react/useTimeout';
import { useInitializeCustomizableDashboard } from '../useInitializeCustomizableDashboard';
import { UserJourneyMeshBackground } from './UserJourneyMeshBackground';

export function UserJourneyLoadingInterstitialScreen({ onContinue }: { onContinue: () => void }) {
  useInitializeCustomizableDashboard();
  // The delay is fixed and does not depend on the dashboard setup or on any request.
  useTimeout(onContinue, 2500);
  return (
    <Box flex={1} p={3} gap={3} alignItems="center" justifyContent="center">
      <UserJourneyMeshBackground />
      <LoadingShapes size={140} isStill={useReducedMotion()} />
      <ScreenTitle align="center" title="Setting up your dashboard" />
    </Box>
  );
}
