/*
 * Renders the closing sections of a credit factor's page, which lead to help articles. Both
 * exported components collect the navigation callback in `help` and hand it on to `ArticleButton`,
 * which calls it with the article's ID. They share `DISPUTE`, so the dispute button has the same
 * label and target in both.
 */
import { Box, Button, Row, Text } from '~/component-library';
import { HELP_ARTICLES } from '~/models/help/HELP_ARTICLES';
import type { WithHelp } from '../CreditScreenProps';

const ArticleButton = ({
  label,
  helpArticleId,
  navigateToCreditScoreHelpArticle,
}: WithHelp & { label: string; helpArticleId: string }) => (
  <Button
    label={label}
    variant="secondary"
    size="medium"
    width="auto"
    onPress={() => navigateToCreditScoreHelpArticle({ helpArticleId })}
  />
);

const DISPUTE = { label: 'Dispute an Error', helpArticleId: HELP_ARTICLES.Dispute };

interface Props extends WithHelp {
  /**
   * Is inserted in the middle of a sentence, so it has to read well after "Learn more about".
   */
  title: string;
  helpArticleId: string;
  /**
   * Set this for a plural title, to get "how they impact" instead of "how it impacts".
   */
  isPlural?: boolean;
  showDisputeButton?: boolean;
}

export const LearnMore = ({
  title,
  helpArticleId,
  isPlural = false,
  showDisputeButton = false,
  ...help
}: Props) => (
  <Box ph={1} pb={3} gap={2} alignItems="center">
    <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
      Learn more about {title} and how {isPlural ? 'they impact' : 'it impacts'} your credit score.
    </Text.ParagraphRegular>
    <Row gap={1} wrap justifyContent="center">
      <ArticleButton label="Learn More" helpArticleId={helpArticleId} {...help} />
      {showDisputeButton && <ArticleButton {...DISPUTE} {...help} />}
    </Row>
  </Box>
);

export const DisputeInstructions = ({
  title,
  subtitle,
  ...help
}: WithHelp & { title: string; subtitle: string }) => (
  <Box ph={1} gap={1} alignItems="center">
    <Text.ParagraphLarge weight="demibold" align="center">
      {title}
    </Text.ParagraphLarge>
    <Text.ParagraphRegular mb={1} align="center" color="qz-color-text-subtle">
      {subtitle}
    </Text.ParagraphRegular>
    <Row>
      <ArticleButton {...DISPUTE} {...help} />
    </Row>
  </Box>
);
