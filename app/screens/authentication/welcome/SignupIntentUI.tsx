/*
 * Draws the question about signup intentions, with title, subtitle, selection and handlers all
 * supplied by the parent. Continue has no disabled state here, so `onContinue` can run with
 * nothing selected.
 */
import { ScreenTitle } from '~/component-library';
import { OnboardingFooterButton } from '~/components/onboarding/OnboardingFooterButton';
import { OnboardingMultiOptionSelector } from '~/components/onboarding/OnboardingMultiOptionSelector';
import { AuthenticationPage } from '../parts/AuthenticationPage';
import { signupIntentions } from './signupIntentions';

interface Props {
  title: string;
  subtitle: string;
  /**
   * Holds ids from `signupIntentions`, such as `budget`. The parent must pass an updated list
   * after `onSelect` for the selection to change.
   */
  selectedIntentions: readonly string[];
  onSelect: (id: string) => void;
  onContinue: () => void;
}

export const SignupIntentUI = ({
  title,
  subtitle,
  selectedIntentions,
  onSelect,
  onContinue,
}: Props) => (
  <AuthenticationPage
    footerButton={<OnboardingFooterButton label="Continue" onPress={onContinue} />}
  >
    <ScreenTitle align="left" title={title} description={subtitle} />
    <OnboardingMultiOptionSelector
      options={signupIntentions}
      selectedOptions={new Set(selectedIntentions)}
      onSelect={onSelect}
    />
  </AuthenticationPage>
);
