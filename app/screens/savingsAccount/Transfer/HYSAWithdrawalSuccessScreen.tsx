/*
 * Confirms a withdrawal and tells the user when to expect the money.
 */
import { Box } from '~/component-library';
import { PageWithFooter } from '~/components/formPage/PageWithFooter';
import { FooterButton } from '~/components/goals/layout/FooterButton';
import { Outcome } from '~/components/goals/layout/Outcome';
import { SuccessIcon } from '~/components/pictures/savingsPictograms';

/**
 * Done is the one way out that this screen itself offers, so `onDone` has to leave it. `flexGrow`
 * lets the box fill the free height of the page.
 */
export const HYSAWithdrawalSuccessScreen = ({ onDone }: { onDone: () => void }) => (
  <PageWithFooter disablePadding={false} footer={<FooterButton label="Done" onPress={onDone} />}>
    <Box flexGrow={1} p={3}>
      <Outcome
        picture={<SuccessIcon />}
        pictureSize="large"
        pictureLabel="Success checkmark"
        title="Your Funds Are On The Way"
        description="Your funds should be deposited in the next 2-3 business days."
      />
    </Box>
  </PageWithFooter>
);
