/*
 * Introduces the move to the new credit report, with its benefits and a request to accept the
 * updated terms. Continue only calls `onContinue`, so the caller decides what the tap starts.
 */
import { ScreenTitle, Text } from '~/component-library';
import { Benefits, StepPage } from '../StepPage';

/**
 * `as const` keeps each row a tuple with a literal icon name, which the type of `rows` in
 * `Benefits` requires.
 */
const BENEFITS = [
  ['starBorder', 'Comprehensive and widely used FICO® Score 2 to replace Vantage 3.0', 3],
  ['score', 'Benefit from enhanced accuracy and assessment of your creditworthiness', 3],
  ['chartUp', 'Enjoy up to four credit score updates per month', 2],
] as const;

export const LandingScreen = ({ onContinue }: { onContinue: () => void }) => (
  <StepPage
    button={{ label: 'Continue', onPress: onContinue }}
    caption="Don't worry, activating your new credit report will not directly impact your score"
  >
    <ScreenTitle
      title="New and improved Credit Score reporting!"
      description="Velmor has partnered with Experian® to provide a new credit monitoring solution, utilizing the FICO® Score 2."
    />
    <Text.ParagraphLarge color="qz-color-text-subtle">
      For a seamless migration, please accept our updated terms.
    </Text.ParagraphLarge>
    <Benefits rows={BENEFITS} />
  </StepPage>
);
