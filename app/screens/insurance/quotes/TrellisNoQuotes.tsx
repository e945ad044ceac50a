/*
 * Tells the user that the comparison found nothing better than the current policy.
 * `TrellisQuotesScreen` shows it when the list of quotes and ads is empty. From here the user can
 * open another offers modal or go back to the home screen.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Button, ScreenTitle } from '~/component-library';
import { PartnerStep } from '~/components/offers/PartnerStep';
import { openModal } from '~/navigation/helpers/openModal';
import { returnToHome } from '~/navigation/helpers/returnToHome';
import { Route } from '~/navigation/helpers/Route';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';
import { CelebratePictogram } from './CelebratePictogram';

/**
 * Records the tap before the modal opens. The promise of `openModal` is deliberately not awaited,
 * as a press handler has nothing to do with its result.
 */
function seeOtherOffers(): void {
  trackEvent('Trellis User Tapped See Other Offers');
  void openModal(Route.AppModal_FendWell);
}

export function TrellisNoQuotes() {
  // Sent once for each mount, so rendering again does not count as another view.
  useEffectOnce(() => trackEvent('Trellis Best Plan Screen Seen'));
  return (
    <PartnerStep
      footer={
        <>
          <Button label="See Other Offers" width="full-width" onPress={seeOtherOffers} />
          <Button
            label="Done"
            variant="secondary"
            width="full-width"
            onPress={() => void returnToHome()}
          />
        </>
      }
    >
      <ScreenTitle
        align="center"
        pictogram={{ size: 'small', isCustomPicto: <CelebratePictogram /> }}
        title="You're on a great plan!"
        description="We compared your current insurance policy with a few others and found that you already have a great plan!"
      />
    </PartnerStep>
  );
}
