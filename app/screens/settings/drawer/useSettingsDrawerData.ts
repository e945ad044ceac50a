/*
 * Collects what the settings drawer shows. It queries the viewer once a session exists and
 * combines the result with the onboarding, demo mode and dark mode state.
 * `useSettingsDrawerRowData` builds the rows first, then `getSettingsDrawerLayout` takes them with
 * the visibility flags and returns the groups. Two effects run beside this path: one tracks the
 * opening of the drawer, the other applies a CCPA opt-out found in the viewer's preferences.
 */
import { useDrawerStatus } from '@react-navigation/drawer';
import { DateTime } from 'luxon';
import { useEffect } from 'react';
import { CCPAOptOut } from '~/analytics/CCPAOptOut';
import { getNames } from '~/analytics/getNames';
import { trackScreen } from '~/analytics/trackScreen';
import { canUserDebug } from '~/components/debug/canUserDebug';
import { useDeviceCohortSlug } from '~/experiments/useDeviceCohortSlug';
import { useQuery } from '~/graphql/useQuery';
import { ReferralButtonVariant } from '~/models/settings/getReferAFriendRowConfig';
import { getSettingsDrawerLayout } from '~/models/settings/getSettingsDrawerLayout';
import { isBudgetSetUp } from '~/models/budget/isBudgetSetUp';
import { useIsScrambled } from '~/state/stores/scrambledDemoMode/scrambledDemoMode';
import { showSupportChat } from '~/navigation/helpers/support/showSupportChat';
import { useRedux } from '~/state/store/useRedux';
import { useDarkModeStore } from '~/state/stores/darkMode/useDarkModeStore';
import { SettingsDrawerDataDocument } from './SettingsDrawerData.generated';
import { useSettingsDrawerRowData } from './useSettingsDrawerRowData';

export function useSettingsDrawerData() {
  const hasSession = useRedux((state) => Boolean(state.session.sessionId));
  const isOnboarding = useRedux((state) => state.onboarding.isOnboarding);
  const isScrambled = useIsScrambled();
  const userCohort = useDarkModeStore((state) => state.darkModeUserCohort);
  const deviceCohort = useDeviceCohortSlug('dark-mode-device', { placeInCohort: false });
  const isDrawerOpen = useDrawerStatus() === 'open';
  // Does not run without a session. `currentMonth` carries the full local date, including the day,
  // so its value changes at local midnight and not only when a month ends.
  const [{ data }] = useQuery({
    query: SettingsDrawerDataDocument,
    variables: { currentMonth: DateTime.local().toISODate() },
    pause: !hasSession,
  });
  const viewer = data?.viewer;

  // Depends on the open state alone, so a render while the drawer stays open sends no second
  // event, and closing sends none.
  useEffect(() => {
    if (!isDrawerOpen) return;
    void trackScreen('SettingsMenu', {
      route: 'SettingsMenu',
      nav_source: 'react-navigation',
      category: null,
    });
  }, [isDrawerOpen]);

  const dataSharingPreferences = viewer?.dataSharingPreferences ?? [];
  const hasOptedOut = dataSharingPreferences.includes('ccpa');
  // Depends on the boolean and not on the array, because the `[]` fallback may be a new array on
  // the next render. While the viewer loads, the value is false and nothing happens. A later
  // change back to false does not undo the call.
  useEffect(() => {
    if (hasOptedOut) CCPAOptOut();
  }, [hasOptedOut]);

  const settingsDrawerRowData = useSettingsDrawerRowData({
    // Null while loading, so that the budget page itself checks for a budget. False would start a
    // setup even if a budget exists.
    isBudgetSetUp: viewer ? isBudgetSetUp(viewer.budgetPlan) : null,
    dataSharingPreferences,
    email: viewer?.email ?? '',
    isScrambled,
    showSupportChat,
    newReferralButtonVariant: viewer?.referralButtonCohort.slug ?? ReferralButtonVariant.Off,
  });
  // While the viewer loads, both slug comparisons give false, so those two flags start off and can
  // turn on when the data arrives. For the app appearance flag, one of the two cohorts is enough,
  // and neither of them comes from this query.
  const { groupedArrays } = getSettingsDrawerLayout({
    settingsDrawerRowData,
    isOnboarding,
    shouldShowShareAccountLink:
      viewer?.accountSharingSettings.slug === 'account-sharing-settings-panel_on',
    showWidgetsInSettings: viewer?.widgetInSettings.slug === 'widgets-in-settings_on',
    showAppAppearance: deviceCohort === 'dark-mode-device_on' || userCohort === 'dark-mode_on',
  });

  // `highlightSectionIndex` is -1 during onboarding, which matches no section, and 0 otherwise,
  // which marks the first one.
  return {
    settingsRows: groupedArrays,
    isAdmin: canUserDebug(viewer),
    userName: viewer?.name ? getNames(viewer.name).firstName : undefined,
    quote: viewer?.motivationalQuote?.quote,
    author: viewer?.motivationalQuote?.author,
    isDrawerOpen,
    highlightSectionIndex: isOnboarding ? -1 : 0,
    isOnboarding,
  };
}
