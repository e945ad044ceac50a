/*
 * Sets the logo beside the lender's disclosure. `flex={1}` wraps the text within the width that
 * the logo leaves free.
 */
import { Row, Text } from '~/component-library';
import { EqualHousingLenderLogoVector } from './pictures';
import { VELMOR_LOANS_INTRO } from './VELMOR_LOANS_INTRO';

export const LenderDisclosure = () => (
  <Row ph={3} pv={1.5} gap={1.5} alignItems="center">
    <EqualHousingLenderLogoVector />
    <Text.CaptionSmall flex={1} color="qz-color-text-subtle">
      {VELMOR_LOANS_INTRO.DISCLOSURE_TEXT}
    </Text.CaptionSmall>
  </Row>
);
