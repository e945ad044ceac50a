/*
 * Tells an interested user that the savings feature is not available yet.
 */
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { Outcome } from '~/components/goals/layout/Outcome';
import { PrimaryLayout } from '~/components/goals/layout/PrimaryLayout';
import { HYSAVaporHourglassPictogram } from '~/components/pictures/savingsPictograms';

export const HYSAVaporTestComingSoon = ({
  onDone,
  onBackButtonPress,
}: {
  /**
   * Runs for the Done button and the close button alike, so the caller cannot tell them apart.
   */
  onDone: () => void;
  /**
   * Separate from `onDone`, so going back can lead elsewhere than finishing.
   */
  onBackButtonPress: () => void;
}) => (
  <PrimaryLayout
    onBackButtonPress={onBackButtonPress}
    onCloseButtonPress={onDone}
    footer={<FooterButton label="Done" onPress={onDone} />}
  >
    <Outcome
      picture={<HYSAVaporHourglassPictogram />}
      pictureSize="large"
      pictureLabel="Hourglass with dollar sign"
      title="Coming soon"
      description="Thanks for your interest. This feature isn't available quite yet, but we're working hard to get this in the hands of our members."
    />
  </PrimaryLayout>
);
