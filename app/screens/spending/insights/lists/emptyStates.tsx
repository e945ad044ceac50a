/*
 * Shows a full-screen message when there are no transactions to list. Both messages pass their
 * picture and words to one shared layout, which centers them above a full-width button. That
 * button does nothing but call the popModal it was given, so closing the screen is left to the
 * caller.
 */
import type { ReactNode } from 'react';
import { Box, Button, Pictogram, SafeAreaBox, Text } from '~/component-library';
import { CloserLook } from '~/images/spending/CloserLook';

interface Props {
  popModal: () => void;
}

const Page = (page: Props & { picture: ReactNode; heading: string; text: string }) => (
  <SafeAreaBox flex={1} edges={['bottom']} p={3} backgroundColor="qz-color-surface-default">
    <Box flex={1} pb={10} gap={1} alignItems="center" justifyContent="center">
      {page.picture}
      <Text.HeadingSmall mt={1} weight="demibold" align="center" accessibilityRole="header">
        {page.heading}
      </Text.HeadingSmall>
      <Text.ParagraphLarge align="center" color="qz-color-text-subtle">
        {page.text}
      </Text.ParagraphLarge>
    </Box>
    <Button variant="secondary" width="full-width" label="Done" onPress={page.popModal} />
  </SafeAreaBox>
);

export const EmptyState = ({ popModal }: Props) => (
  <Page
    picture={<Pictogram size={100} isCustomPicto={<CloserLook size={100} />} />}
    heading="Nothing to see here."
    text="There’s no spend to show. Nice job!"
    popModal={popModal}
  />
);

/**
 * The period text may be a label that starts with a capital, so “This year” is lowered to fit the
 * middle of the sentence. A text without those words stays as it is.
 */
export const NeedsCategorizationEmptyState = (props: Props & { timePeriodText: string }) => (
  <Page
    picture={<Pictogram name="celebrate" size={120} accessibilityLabel="confetti party popper" />}
    heading="Way to go!"
    text={`All of your transactions for ${props.timePeriodText.replace('This year', 'this year')} are categorized.`}
    popModal={props.popModal}
  />
);
