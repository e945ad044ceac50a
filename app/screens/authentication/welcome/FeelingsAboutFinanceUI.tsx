/*
 * Draws the feelings as chips of which several can be selected, with a Continue button that needs
 * at least one. The selection belongs to the caller: a press only reports the feeling, and the
 * chip changes once new props arrive.
 */
import { Chip, Row, ScreenTitle } from '~/component-library';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import { AuthenticationPage } from '../parts/AuthenticationPage';
import { FEELINGS } from './FEELINGS';

interface Props {
  selectedFeelings: readonly string[];
  handleSelection: (feeling: string) => void;
  onContinue: () => void;
}

export const FeelingsAboutFinanceUI = ({
  selectedFeelings,
  handleSelection,
  onContinue,
}: Props) => (
  <AuthenticationPage
    footerButton={
      <OnboardingFooterButton
        label="Continue"
        isDisabled={selectedFeelings.length === 0}
        onPress={onContinue}
      />
    }
  >
    <ScreenTitle
      title="When it comes to my finances, I feel:"
      description="Select all that apply"
    />
    <Row wrap gap={1.5} mt={3}>
      {FEELINGS.map((feeling) => {
        // Compares by the label itself, which also serves as the key, so the labels in `FEELINGS`
        // must be unique.
        const isSelected = selectedFeelings.includes(feeling);
        return (
          <Chip
            key={feeling}
            label={feeling}
            variant={isSelected ? 'primary' : 'secondary'}
            isSelected={isSelected}
            onPress={() => handleSelection(feeling)}
          />
        );
      })}
    </Row>
  </AuthenticationPage>
);
