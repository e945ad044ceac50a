/*
 * Stores the first dashboard layout, chosen by the user's experiment cohort, when a screen that
 * uses the hook mounts.
 */
import { useEffect } from 'react';
import { setDashboardCards } from '~/components/dashboard/setDashboardCards';
import { systemDashboardCards } from '~/components/dashboard/systemDashboardCards';
import { useUserJourneyExperiment } from '~/experiments/useUserJourneyExperiment';
import { firstDashboardLayout } from '~/models/onboarding/firstDashboardLayout';

export function useInitializeCustomizableDashboard(): void {
  const { isLimitedDashboardCohort } = useUserJourneyExperiment();
  // If the cohort value changes later, the layout is computed and stored again, replacing the
  // earlier one.
  useEffect(() => {
    setDashboardCards(firstDashboardLayout(systemDashboardCards, isLimitedDashboardCohort));
  }, [isLimitedDashboardCohort]);
}
