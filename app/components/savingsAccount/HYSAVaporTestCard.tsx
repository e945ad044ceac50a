/*
 * Shows a dashboard card that promotes savings to viewers in an active experiment cohort, and
 * renders nothing for the others. The viewer's slug is turned into a cohort, the cohort selects
 * the texts, and a tap opens a modal that receives the same cohort. Views, taps and dismissals are
 * tracked under event names that differ only in their last word.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { CardClickable, CardMedia, CardTitle } from '~/component-library';
import { ImpressionAwareView } from '~/components/impression/ImpressionAwareView';
import { SavePiggyBankPictogram } from '~/components/pictures/savingsPictograms';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { dismiss } from '~/state/dismissibles/dismiss';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { HysaVaporTestCard_ViewerFragmentDoc } from './HYSAVaporTestCard.generated';
import {
  getCardTextForHYSAVaporTestExperiment,
  matchHYSAVaporTestExperimentCohort,
} from './hysaVaporTestExperiment';

const track = (action: 'Viewed' | 'Clicked' | 'Dismissed') =>
  trackEvent(`HYSA Positioning Vapor Content Card ${action}`, { location: 'Dashboard' });

export function HYSAVaporTestCard({
  viewer,
}: {
  viewer: FragmentType<typeof HysaVaporTestCard_ViewerFragmentDoc> | undefined;
}) {
  const cohort = matchHYSAVaporTestExperimentCohort(
    getFragment(HysaVaporTestCard_ViewerFragmentDoc, viewer)?.hysaPositioningVapor?.slug,
  );
  // This hook must run before the early return below, because React needs the same hooks in the
  // same order in each render. The key has to equal the one that `hide` passes to `dismiss`.
  const isDismissed = useDismissedValue('hysaPositioningVaporDashboardCard');
  const text = getCardTextForHYSAVaporTestExperiment(cohort);
  // The `off` cohort has no text. A missing viewer or slug also ends up there, so the card stays
  // hidden until the data arrives.
  if (!text || isDismissed) return null;

  const hide = () => {
    track('Dismissed');
    dismiss('hysaPositioningVaporDashboardCard');
  };
  const open = () => {
    track('Clicked');
    // The cohort cannot be `off` here, because the card would not have rendered.
    void openModal(Route.AppModal_HYSAVaporTest, { cohort });
  };

  return (
    <ImpressionAwareView fillParent={false} onEnterViewport={() => track('Viewed')}>
      <CardClickable
        mh={2}
        mb={3}
        accessibilityLabel="Start saving with automated savings"
        onPress={open}
        title={<CardTitle title="START SAVING" rightContent="dismissable" onPress={hide} />}
        media={
          <CardMedia
            mediaType="pictoRight"
            isCustomPicto={<SavePiggyBankPictogram width={80} height={80} />}
            accessibilityLabel="Piggy bank"
            {...text}
          />
        }
      />
    </ImpressionAwareView>
  );
}
