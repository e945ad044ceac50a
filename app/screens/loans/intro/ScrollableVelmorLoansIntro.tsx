/*
 * Builds the long introduction: a coloured top section, followed by the benefits, the steps, the
 * quotes and the questions. The disclosure and the actions form the footer of the scroll box, and
 * only the actions receive the callbacks.
 */
import { Box, ScreenTitle, ScrollBoxWithFooter_Deprecated } from '~/component-library';
import { VelmorLoansLogo } from '../VelmorLoansLogo';
import { Benefits } from './Benefits';
import { IntroActions, type IntroCallbacks } from './IntroActions';
import { LenderDisclosure } from './LenderDisclosure';
import { LoanInstructions } from './LoanInstructions';
import { LoansFAQ } from './LoansFAQ';
import { PencilCoinIllustration } from './pictures';
import { QuotesAndLaurels } from './QuotesAndLaurels';
import { useRoomForHeader } from './useRoomForHeader';

const LARGE = 'qz-dimension-border-radius-large';

/**
 * The room for the header is padding inside the coloured box, so the colour reaches up behind the
 * header while the logo starts below it. The illustration is positioned absolutely and takes no
 * space in the layout, so a longer title can run into it.
 */
export const ScrollableVelmorLoansIntro = (callbacks: IntroCallbacks) => (
  <ScrollBoxWithFooter_Deprecated
    disablePadding
    footer={
      <>
        <LenderDisclosure />
        <IntroActions {...callbacks} pt={2} bt={1} borderColor="qz-color-border-default" />
      </>
    }
  >
    <Box
      pt={useRoomForHeader()}
      ph={3}
      pb={6}
      gap={2}
      backgroundColor="qz-color-fill-accent"
      borderRadius={{ bottomLeft: LARGE, bottomRight: LARGE }}
    >
      <Box width={161}>
        <VelmorLoansLogo height={16} />
      </Box>
      <ScreenTitle
        align="left"
        title="See what's possible with a personal loan"
        description={"Checking won't impact\nyour credit score"}
      />
      <Box position="absolute" right={16} bottom={8}>
        <PencilCoinIllustration />
      </Box>
    </Box>
    <Benefits />
    <LoanInstructions />
    <QuotesAndLaurels />
    <LoansFAQ />
  </ScrollBoxWithFooter_Deprecated>
);
