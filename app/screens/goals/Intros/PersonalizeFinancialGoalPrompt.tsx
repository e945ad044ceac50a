/*
 * Shows a static question about customizing the first goal, with a notebook picture and two footer
 * buttons. It keeps no state and does no navigation, so the parent decides through the two
 * callbacks what happens after either press.
 */
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { Outcome } from '~/components/goals/layout/Outcome';
import { PrimaryLayout } from '~/components/goals/layout/PrimaryLayout';
import { NotebookPictogram } from '~/components/pictures/savingsPictograms';
import { getSavingsCreationHeaderTitle } from '../getSavingsCreationHeaderTitle';

export const PersonalizeFinancialGoalPrompt = ({
  onCustomizeGoal,
  onMaybeLater,
}: {
  /**
   * Handed straight to the button as its press handler, like `onMaybeLater`, so it should not rely
   * on arguments.
   */
  onCustomizeGoal: () => void;
  onMaybeLater: () => void;
}) => (
  <PrimaryLayout
    headerTitle={getSavingsCreationHeaderTitle('Goals', 0)}
    footer={
      <>
        <FooterButton label="Customize goal" onPress={onCustomizeGoal} />
        <FooterButton label="Maybe later" variant="secondary" onPress={onMaybeLater} />
      </>
    }
  >
    <Outcome
      picture={<NotebookPictogram />}
      pictureLabel="Illustration of a notebook"
      title="Would you like to personalize your first goal?"
      description="People who personalize their goals achieve them faster."
    />
  </PrimaryLayout>
);
