/*
 * Shows the opening screen of the quiz: artwork, a short explanation, a row that links accounts
 * and a start button in the footer. The step props go unchanged to ContinueButton, which decides
 * whether a press continues, waits for data or asks for more accounts. That alert and the link row
 * get their action from the same hook, useLinkFromQuiz.
 */
import {
  Box,
  Chip,
  ContentRow,
  Row,
  ScrollBoxWithFooter_Deprecated,
  Text,
  useMediaQueries,
} from '~/component-library';
import { Coin, CoinStack, Phone } from '~/images/spending/spending-quiz/introduction';
import { ContinueButton, type ContinueProps } from './ContinueButton';
import { useLinkFromQuiz } from './useLinkFromQuiz';

const MEDIUM = 'qz-dimension-border-radius-medium';
const PAPER = 'qz-color-surface-subtle';
/**
 * Height of a filler box that sits at top -1000, so it ends exactly where the content begins.
 * Pulling the content down past its start then reveals the same color as the artwork panel below,
 * not a differently colored strip.
 */
const ABOVE_HEADER = 1000;

/**
 * Lets a row label wrap onto as many as three lines, as these are whole sentences.
 */
const sentence = (text: string) => ({ text, numberOfLines: 3 });

export function SpendingQuizIntro(step: ContinueProps) {
  const linkAccounts = useLinkFromQuiz();
  const { isSmallScreen } = useMediaQueries();
  return (
    <ScrollBoxWithFooter_Deprecated footer={<ContinueButton label="Start quiz" {...step} />}>
      <Box
        position="absolute"
        top={-ABOVE_HEADER}
        left={0}
        right={0}
        height={ABOVE_HEADER}
        backgroundColor={PAPER}
      />
      <Box
        height={170}
        mb={4}
        alignItems="center"
        overflow="hidden"
        backgroundColor={PAPER}
        borderRadius={{ bottomLeft: MEDIUM, bottomRight: MEDIUM }}
      >
        <Phone />
      </Box>
      <Row ph={3} gap={3} alignItems="center">
        <Chip variant="secondary" iconLeft="pencil" label="5 questions" />
        <Coin />
      </Row>
      <Text.HeadingRegular mh={3} mt={2} mb={1} accessibilityRole="header">
        Let’s talk money
      </Text.HeadingRegular>
      <Box ph={1}>
        <ContentRow
          icon="link"
          label={sentence(
            'Before beginning, link all your financial accounts to ensure accurate data',
          )}
          indicator="chevronRight"
          accessibilityLabel="Click here to link your financial accounts to ensure accurate data"
          onPress={linkAccounts}
        />
        <ContentRow
          icon="helpOutline"
          label={sentence('Test your knowledge of your current and past spending')}
        />
        <ContentRow
          icon="budget"
          label={sentence(
            'We’ll let you know how you’re doing and recommend tools to aid your financial journey',
          )}
        />
      </Box>
      {!isSmallScreen && (
        <Row justifyContent="flex-end">
          <CoinStack />
        </Row>
      )}
    </ScrollBoxWithFooter_Deprecated>
  );
}
