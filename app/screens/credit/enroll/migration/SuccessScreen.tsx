/*
 * Ends the migration with a welcome and explains why the new score can differ from the earlier
 * one. It keeps no state and sends no request; the button hands over to `onContinue`.
 */
import { ScreenTitle, Text } from '~/component-library';
import { METER_PICTOGRAM, StepPage } from '../StepPage';

export const SuccessScreen = ({ onContinue }: { onContinue: () => void }) => (
  <StepPage button={{ label: 'See my FICO Score', onPress: onContinue }}>
    <ScreenTitle
      pictogram={METER_PICTOGRAM}
      title="Welcome to your new and improved Credit Score experience!"
    />
    <Text.ParagraphLarge color="qz-color-text-subtle">
      Credit scores vary between agencies, so your FICO® Score 2 might not match the Vantage 3.0
      score you had before.
    </Text.ParagraphLarge>
    <Text.ParagraphLarge color="qz-color-text-subtle">
      This does not mean your credit score has changed, it just means you are seeing a score based
      on a different model.
    </Text.ParagraphLarge>
  </StepPage>
);
