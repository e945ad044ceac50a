/*
 * Shows the terms of the text assistant as a scrolling page, with a heading and a paragraph for
 * each entry of one table.
 */
import { BannerInline, Box, SafeAreaBox, ScreenTitle, ScrollBox, Text } from '~/component-library';

/**
 * The keys are the headings and also the React keys. `Object.entries` returns them in the order
 * written here, so moving an entry moves its section on the page.
 */
const SECTIONS = {
  'What it is':
    'The Financial Text Assistant sends texts about the accounts that you have linked to Velmor Money, at the number that you verified.',
  'It can be wrong':
    'Its messages are generated automatically. They are general information, not financial, tax or legal advice. Check important figures in the app.',
  'Costs and privacy':
    'Your carrier’s message and data rates may apply. Anyone who can read your texts can read these. We never ask for a password by text.',
  'Your choice': 'You don’t need the assistant to use Velmor Money.',
};

/**
 * The bottom safe area lies inside the scrolling content, so text can pass through that zone while
 * the last paragraph still ends above it.
 */
export const VelmorMoneyCompanionToS = () => (
  <ScrollBox flex={1} backgroundColor="qz-color-surface-default" focusable>
    <SafeAreaBox edges={['bottom']} p={3} gap={3}>
      <ScreenTitle title="Financial Text Assistant Terms of Use" />
      <BannerInline body="This is a sample text, not a legal agreement." />
      {Object.entries(SECTIONS).map(([heading, text]) => (
        <Box key={heading} gap={0.5}>
          <Text.LabelRegular accessibilityRole="header">{heading}</Text.LabelRegular>
          <Text.ParagraphRegular color="qz-color-text-subtle">{text}</Text.ParagraphRegular>
        </Box>
      ))}
    </SafeAreaBox>
  </ScrollBox>
);
