/*
 * Presents Arbor's electricity savings program to eligible users. Both the switch and the info
 * button open an information modal, whose text depends on whether the user is enrolled. From there
 * the user can go on to Arbor, and only that step reports the start and the revenue event.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { trackRevenue } from '~/analytics/trackRevenue';
import { Box, Chip, Text } from '~/component-library';
import { MonitoringDisclosure } from '~/components/offers/MonitoringDisclosure';
import { openOfferTerms } from '~/components/offers/openOfferTerms';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { ElectricSaverCard_ViewerFragmentDoc as ViewerDocument } from '../FendWell.generated';
import { CardBase } from './CardBase';

const TITLE = 'Electric Saver';

/**
 * Runs when the user continues from the eligibility modal, not when that modal opens, so just
 * looking at the explanation isn't counted as a start.
 */
function getStarted(): void {
  trackEvent('FendWell Electric Get Started', { source: 'arbor' });
  void trackRevenue({ type: 'arbor' });
  void openModal(Route.AppModal_Arbor);
}

/**
 * For users who aren't enrolled yet. Continuing goes through `getStarted`, so the events are
 * tracked before Arbor's modal opens.
 */
const showEligibility = () =>
  void openModal(Route.AppModal_FendWellInfo, {
    title: TITLE,
    subtitle: 'Save monthly on your energy bill',
    badge: <Chip variant="success" label="Free" />,
    description: (
      <Box gap={2}>
        <Text.ParagraphRegular color="qz-color-text-subtle">
          Quickly see if you are eligible for an electricity rate reduction.
        </Text.ParagraphRegular>
        <Text.ParagraphRegular color="qz-color-text-subtle">
          Arbor can lower your power bill while supporting clean energy sources. It costs you
          nothing, and you don’t change your power company.
        </Text.ParagraphRegular>
      </Box>
    ),
    continueText: 'Check eligibility',
    onContinue: getStarted,
    disclosure: <MonitoringDisclosure isJoined onPress={openOfferTerms} />,
  });

/**
 * For enrolled users. It tracks nothing, since they have already joined.
 */
const showEnrollment = () =>
  void openModal(Route.AppModal_FendWellInfo, {
    title: TITLE,
    description: (
      <Text.ParagraphRegular color="qz-color-text-subtle">
        You are currently enrolled in Arbor’s power savings program. You are not under contract and
        are free to switch at any time by signing up with another provider.
      </Text.ParagraphRegular>
    ),
    continueText: 'Visit Arbor',
    // Unlike the path for new users, this asks Arbor's modal to go straight to the web view.
    onContinue: () => void openModal(Route.AppModal_Arbor, { openStraightToWebview: true }),
  });

/**
 * Used by the switch only. The info button opens the same modal without this event, which keeps
 * switch presses apart from requests for information.
 */
function askToEnroll(): void {
  trackEvent('FendWell Electric Toggled', { source: 'arbor' });
  showEligibility();
}

/**
 * The switch shows whether the user is enrolled in Arbor's program. Pressing it only opens an
 * explanation, because Arbor itself enrolls the user.
 */
export function ElectricSaverCard({ viewer }: { viewer: FragmentType<typeof ViewerDocument> }) {
  // The switch follows `enabled` from the backend, so closing the modal without enrolling leaves
  // it off.
  const { eligible, enabled } = getFragment(ViewerDocument, viewer).protection.electric;
  if (!eligible) return null;
  return (
    <CardBase
      icon="bolt"
      title={TITLE}
      description="Start saving up to 30% on your electric bill - no cost to you!"
      averageSavings="Save up to 30% per year"
      free
      toggleValue={enabled}
      onToggle={enabled ? showEnrollment : askToEnroll}
      onTapInfo={enabled ? showEnrollment : showEligibility}
    />
  );
}
