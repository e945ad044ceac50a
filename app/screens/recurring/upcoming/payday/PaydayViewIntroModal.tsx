/*
 * Explains the payday view to a user who opens it for the first time, and remembers the
 * confirmation so that the introduction does not return.
 */
import { Box, Button, Pictogram, Text } from '~/component-library';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import { getCarvolinHttpHeaders } from '~/sso/getCarvolinHttpHeaders';
import { dismiss } from '~/state/dismissibles/dismiss';

export function PaydayViewIntroModal({ requestClose }: { requestClose: () => void }) {
  // The widget configuration is set first, so if that throws, the introduction is neither marked
  // as seen nor closed. The dismissal is stored before closing, so the payday view beneath already
  // finds it when the modal goes away.
  const acknowledge = (): void => {
    CarvolinManager.setWidgetConfig(getCarvolinHttpHeaders());
    dismiss('paydayViewIntroModal');
    requestClose();
  };
  return (
    <Box gap={2}>
      <Box alignItems="center">
        <Pictogram name="paydayView" size={120} />
      </Box>
      <Text.HeadingXSmall align="center" accessibilityRole="header">
        Welcome to payday view
      </Text.HeadingXSmall>
      <Text.ParagraphLarge color="qz-color-text-subtle">
        {
          'This view is a direct look at what’s coming out of your checking account before payday.\n\nIt’s meant to help you understand how your upcoming bills will affect your checking balance and if you are at risk for overdraft.'
        }
      </Text.ParagraphLarge>
      <Button label="Awesome, thanks!" width="full-width" onPress={acknowledge} />
    </Box>
  );
}
