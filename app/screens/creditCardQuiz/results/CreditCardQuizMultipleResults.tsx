/*
 * Shows several card results in a scrolling list, under a heading that names the user. Position
 * alone decides the emphasis: the first result gets a larger title, a "Recommended" chip over its
 * picture and a primary button, and the others get a plainer look. A link to the disclosures ends
 * the list.
 */
import { Box, Card, Chip, Row, ScrollBox, Text } from '~/component-library';
import type { CardResult, CreditRange } from '~/models/offers/creditCardQuiz';
import { CreditBuilderCardImage } from '../pictures/CreditBuilderCardImage';
import { BrowseCardsButton, DisclosuresLink } from './resultControls';

interface CardProps {
  cardResult: CardResult;
  creditRange: CreditRange;
  isRecommended: boolean;
}

/**
 * `result` collects the props other than `isRecommended`, so it holds just `cardResult` and
 * `creditRange`. `BrowseCardsButton` needs these two, and they are spread into it below.
 */
function ResultCard({ isRecommended, ...result }: CardProps) {
  const { title, description } = result.cardResult;
  // The variable needs its capital letter, because JSX treats a lower-case tag as a built-in
  // element and not as a component.
  const Title = isRecommended ? Text.HeadingSmall : Text.HeadingXSmall;
  return (
    <Card variant={isRecommended ? 'emphasized' : 'primary'} mb={isRecommended ? 6 : 2}>
      <Box p={2} gap={2}>
        <CreditBuilderCardImage cardResult={result.cardResult} isSingleResult={false} />
        {isRecommended && (
          // In dark mode, the chip is as bright as the picture behind it, so a border separates
          // them.
          <Row
            position="absolute"
            top={24}
            left={25}
            zIndex={30}
            borderWidth={1}
            borderColor="qz-color-icon-alwaysDark"
            borderRadius="qz-dimension-border-radius-round"
          >
            <Chip label="Recommended" variant="primary" />
          </Row>
        )}
        <Box gap={1}>
          <Title accessibilityRole="header">{title}</Title>
          <Text.ParagraphRegular>{description}</Text.ParagraphRegular>
        </Box>
        <BrowseCardsButton {...result} variant={isRecommended ? 'primary' : 'secondary'} />
      </Box>
    </Card>
  );
}

interface Props {
  /** The recommended card comes first. */
  cardResults: CardResult[];
  /**
   * Opens the heading, so it should not be empty. `CreditCardQuizResults` passes "Hello" when it
   * has no name.
   */
  firstName: string;
  creditRange: CreditRange;
}

export const CreditCardQuizMultipleResults = ({ cardResults, firstName, creditRange }: Props) => (
  <Box flex={1} backgroundColor="qz-color-surface-default">
    <ScrollBox safeBottom>
      <Box width="90%" alignSelf="center" mt={2}>
        <Text.HeadingRegular accessibilityRole="header" mb={2}>
          {firstName}, here are the types of credit cards that best fit you
        </Text.HeadingRegular>
        {cardResults.map((cardResult, index) => (
          <ResultCard
            key={cardResult.name}
            cardResult={cardResult}
            creditRange={creditRange}
            isRecommended={index === 0}
          />
        ))}
        <DisclosuresLink />
      </Box>
    </ScrollBox>
  </Box>
);
