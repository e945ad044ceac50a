/*
 * Draws a title, the options from `signupIntentions` and a footer button without any state of its
 * own. The caller owns the selected ids and must pass a new list after `onSelect` for a tick to
 * show.
 */
import { ScreenTitle } from '~/component-library';
import { AuthenticationPage } from '../parts/AuthenticationPage';
import { ContinueButton } from '../parts/ContinueButton';
import { OnboardingMultiOptionSelector } from '~/components/onboarding/OnboardingMultiOptionSelector';
import { signupIntentions } from './signupIntentions';

interface Props {
  title: string;
  subtitle: string;
  selectedIntentions: readonly string[];
  onSelect: (id: string) => void;
  /**
   * The button isn't disabled while nothing is selected, so this can be called with no choice
   * made.
   */
  onContinue: () => void;
}

export const SignupIntentUI = ({
  title,
  subtitle,
  selectedIntentions,
  onSelect,
  onContinue,
}: Props) => (
  <AuthenticationPage footer={<ContinueButton onPress={onContinue} />}>
    <ScreenTitle align="left" title={title} description={subtitle} />
    <OnboardingMultiOptionSelector
      options={signupIntentions}
      selectedOptions={new Set(selectedIntentions)}
      onSelect={onSelect}
    />
  </AuthenticationPage>
);
