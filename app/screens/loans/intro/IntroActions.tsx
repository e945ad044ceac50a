/*
 * Draws the main button of an introduction and the privacy link below it. Neither navigates by
 * itself: both report to the callbacks.
 */
import { Box, Button, Link, type BoxProps } from '~/component-library';
import type { LoanLink } from '../LoanLink';
import { VELMOR_LOANS_INTRO } from './VELMOR_LOANS_INTRO';

export interface IntroCallbacks {
  onContinue: () => void;
  onOpenLink: (link: LoanLink) => void;
}

const { CTA_LABEL, NOTICE_AT_COLLECTION: NOTICE } = VELMOR_LOANS_INTRO;

/**
 * Props other than the two callbacks go to the box after its defaults, so a caller can override
 * `ph` or `gap`.
 */
export const IntroActions = ({ onContinue, onOpenLink, ...box }: IntroCallbacks & BoxProps) => (
  <Box ph={3} gap={2} {...box}>
    <Button label={CTA_LABEL} onPress={onContinue} />
    <Link
      label={NOTICE.LABEL}
      alignSelf="center"
      onPress={() =>
        onOpenLink({ uri: NOTICE.URI, injectedJavaScriptBeforeContentLoaded: NOTICE.INJECTED_JS })
      }
    />
  </Box>
);
