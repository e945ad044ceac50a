/*
 * Shows quotes in a carousel and stretches the shorter cards towards the height of the tallest.
 */
import { Box, Card, Text } from '~/component-library';
import { IntroCarousel } from './IntroCarousel';

interface Quote {
  quote: string;
  author: string;
}

const QUOTES: Quote[] = [
  {
    quote: 'The money was in my account the same day. Now I have just one monthly payment.',
    author: 'Dana',
  },
  {
    quote: 'The app showed me what my cards cost in interest. The loan cut that right down.',
    author: 'Marcus',
  },
  { quote: 'The process was easy, and my rate was better than other lenders’.', author: 'Priya' },
  { quote: 'Every card and every debt I had will be paid off within three years.', author: 'Joel' },
];

/**
 * `minHeight` is 0 at first, so each card is measured at its natural height. The carousel then
 * returns the kept height, and `space-between` moves the author to the bottom of a stretched card.
 * Whatever the card adds around this box must stay within the carousel's margin, or each new
 * measurement could raise the minimum again without end.
 */
const QuoteCard = ({ quote, author, minHeight }: Quote & { minHeight: number }) => (
  <Card variant="primaryOnDark">
    <Box
      minHeight={minHeight}
      p={2.5}
      gap={1.5}
      justifyContent="space-between"
      backgroundColor="qz-color-fill-default"
      borderWidth={1}
      borderColor="qz-color-border-default"
      borderRadius="qz-dimension-border-radius-large"
    >
      <Text.ParagraphXLarge lineHeight={28}>{quote}</Text.ParagraphXLarge>
      <Box>
        <Text.LabelSmall>- {author}</Text.LabelSmall>
        <Text.CaptionRegular color="qz-color-text-subtle">
          Sample quote, not from a real client
        </Text.CaptionRegular>
      </Box>
    </Box>
  </Card>
);

export const LoanQuotes = ({ quotes = QUOTES }: { quotes?: Quote[] }) => (
  <IntroCarousel
    data={quotes}
    accessibilityLabel="Client reviews"
    hasDots={false}
    renderItem={(quote, _, keptHeight) => <QuoteCard {...quote} minHeight={keptHeight} />}
  />
);
