/*
 * Lets the user choose between refinancing and taking cash out. Each card tracks its own type and
 * then calls its callback, which leaves the navigation to the parent.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Box, CardClickable, CardText, ScreenTitle, ScrollBoxIfNeeded } from '~/component-library';

interface Props {
  onPressRefi: () => void;
  onPressCashOut: () => void;
}

/**
 * Called during rendering, so it must return the handler instead of acting itself. The event is
 * tracked first, before `go` can leave the screen.
 */
const choose = (type: string, go: () => void) => () => {
  trackEvent('Mortgage Refinance Indicated Interest in Refi', { type });
  go();
};

export const RefiType = ({ onPressRefi, onPressCashOut }: Props) => (
  <ScrollBoxIfNeeded safeBottom>
    <Box p={3} pt={1} gap={2}>
      <ScreenTitle title="What would you like to do?" mb={1} />
      <CardClickable variant="secondary" onPress={choose('traditional', onPressRefi)}>
        <CardText
          hasChevron
          headline="Refinance my home"
          description="Compare your current rate to market rates to see if you can save"
        />
      </CardClickable>
      <CardClickable variant="secondary" onPress={choose('cash out', onPressCashOut)}>
        <CardText
          hasChevron
          headline="Take cash out on my home"
          description="Access cash through your equity"
        />
      </CardClickable>
    </Box>
  </ScrollBoxIfNeeded>
);
