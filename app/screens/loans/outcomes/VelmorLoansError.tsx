import { Button, SafeAreaBox, ScreenTitle, ScrollBox } from '~/component-library';
import { WarningSign } from './WarningSign';

interface Props {
  navigateToVelmorLoansWebview: () => void;
}

const CENTRED = { flexGrow: 1, justifyContent: 'center' } as const;

export const VelmorLoansError = ({ navigateToVelmorLoansWebview }: Props) => (
  <SafeAreaBox edges={['bottom']} flex={1} p={3} gap={2} backgroundColor="qz-color-surface-default">
    <ScrollBox contentContainerStyle={CENTRED}>
      <ScreenTitle
        align="center"
        pictogram={{
          size: 'large',
          isCustomPicto: <WarningSign />,
          accessibilityLabel: 'Warning Sign',
        }}
        title="We encountered an error when submitting your form."
        description="Please proceed directly to our partner's website and resubmit your application. Unfortunately we can’t save your progress. We apologize for the inconvenience."
      />
    </ScrollBox>
    <Button label="Go To Velmor Loans" onPress={navigateToVelmorLoansWebview} />
  </SafeAreaBox>
);
