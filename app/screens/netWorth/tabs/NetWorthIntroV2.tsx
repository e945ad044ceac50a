/*
 * Introduces net worth tracking and lets the user activate it. The screen shows a loader until its
 * query has data, then a picture, three promises and a footer button. Pressing the button
 * dismisses the tab badge, records the start of the funnel and sends the activation mutation, with
 * the button in its loading state meanwhile.
 */
import { useEffect } from 'react';
import { trackFunnelStart } from '~/analytics/trackFunnelStart';
import { trackScreen } from '~/analytics/trackScreen';
import {
  Box,
  Button,
  ContentRow,
  ScreenLoader,
  ScreenTitle,
  ScrollBoxWithFooter_Deprecated,
  useMediaQueries,
} from '~/component-library';
import { handleMutationError } from '~/graphql/handleMutationError';
import { useQuery } from '~/graphql/useQuery';
import { setGrowActivated } from '~/mutations/netWorth/setGrowActivated';
import { useBottomOfScreenTracking } from '~/navigation/frames/tracking/useBottomOfScreenTracking';
import { Route } from '~/navigation/helpers/Route';
import { dismiss } from '~/state/dismissibles/dismiss';
import { useBusy } from '~/utilities/react/useBusy';
import { NetWorthIntroV2VectorBackgroundSmall } from '../pictures';
import { GrowIntroScreenQueryV2Document } from './NetWorthTab.generated';

/**
 * Each entry is a label and its description. The labels also serve as React keys, so they must
 * differ from one another.
 */
const PROMISES = [
  [
    'Track your financial health',
    'We all have a net worth, and tracking it helps you monitor your financial health over time',
  ],
  ['Let us do the math', 'No need for a pen and paper, we make it easy to track any asset or debt'],
  ['Get automatic updates', 'By connecting your accounts we will update everything automatically'],
] as const;

export function NetWorthIntroV2() {
  // The data only decides when the loader gives way to the content. No value from it is shown.
  const [{ data }] = useQuery({ query: GrowIntroScreenQueryV2Document, isEssential: true });
  const { isSmallScreen } = useMediaQueries();
  const onScroll = useBottomOfScreenTracking(Route.Home_NetWorth);
  const [isActivating, run] = useBusy();
  // Runs once on mount, so the screen view is tracked even while the loader is showing. The void
  // keeps the effect from returning a value that React would take for a cleanup function.
  useEffect(() => void trackScreen('Grow_Intro', { category: 'Dizo' }), []);
  if (!data) return <ScreenLoader loading />;

  const activate = () =>
    run(async () => {
      // The dismissal and the funnel event come before the mutation, so both happen even if the
      // activation fails.
      dismiss('onboardingTabBadgeGrow');
      trackFunnelStart({ entryPoint: 'GrowTab', feature: 'Dizo' });
      // A failed mutation goes to the shared error handler. Awaiting the call inside run ties the
      // button's loading state to the request.
      await setGrowActivated({ entryPoint: 'GrowTab' }).catch(handleMutationError);
    });
  return (
    <ScrollBoxWithFooter_Deprecated
      onScroll={onScroll}
      disableShadow={!isSmallScreen}
      disablePadding
      footer={
        <Box ph={2} pt={2}>
          <Button
            label="Activate Net Worth"
            isLoading={isActivating}
            onPress={() => void activate()}
          />
        </Box>
      }
    >
      <Box flexGrow={1} mt={5} mb={5} alignItems="center" justifyContent="center">
        <NetWorthIntroV2VectorBackgroundSmall width={218} height={100} />
      </Box>
      <ScreenTitle title={'Start growing your\n Net Worth'} align="center" />
      {PROMISES.map(([label, description]) => (
        <ContentRow
          key={label}
          icon="check"
          label={{ text: label, numberOfLines: 2 }}
          description={{ text: description, numberOfLines: 3 }}
        />
      ))}
    </ScrollBoxWithFooter_Deprecated>
  );
}
