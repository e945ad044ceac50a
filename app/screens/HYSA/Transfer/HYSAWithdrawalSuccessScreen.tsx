/*
 * Tells the user that a savings withdrawal is on its way, with a picture, the expected time and a
 * Done button in the footer. It sends nothing and keeps no state, so it must be shown only after
 * the withdrawal has been accepted; Done just calls onDone.
 */
import { Box, ScrollBoxWithFooter_Deprecated } from '~/component-library';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { Outcome } from '~/components/goals/layout/Outcome';
import { SuccessIcon } from '~/components/pictures/savingsPictograms';

export const HYSAWithdrawalSuccessScreen = ({ onDone }: { onDone: () => void }) => (
  <ScrollBoxWithFooter_Deprecated
    footer={
      <Box ph={3} pt={2}>
        <FooterButton label="Done" onPress={onDone} />
      </Box>
    }
  >
    <Box flexGrow={1} p={3}>
      <Outcome
        picture={<SuccessIcon />}
        pictureSize="large"
        pictureLabel="Success checkmark"
        title="Your Funds Are On The Way"
        description="Your funds should be deposited in the next 2-3 business days."
      />
    </Box>
  </ScrollBoxWithFooter_Deprecated>
);
