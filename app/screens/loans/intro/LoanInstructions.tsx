/*
 * Presents the steps of getting a loan as numbered cards in a carousel below a heading. These
 * cards don't use the height that the carousel offers to `renderItem`, so a short card keeps its
 * natural height.
 */
import { Box, Card, CardTitle, Row, Text } from '~/component-library';
import { FAQNumber } from '~/components/help/FAQNumber';
import { IntroCarousel } from './IntroCarousel';

interface Instruction {
  title: string;
  description: string;
}

const INSTRUCTIONS: Instruction[] = [
  {
    title: 'Check your rate',
    description: 'See your personalized loan options, with no effect on your credit score.',
  },
  {
    title: 'Choose your offer',
    description:
      'Pick a repayment term, then verify your identity and financial information to finalize your offer.',
  },
  {
    title: 'Get your money – fast',
    description:
      'Finalize your loan by 4 pm ET and the funds typically arrive the same day by direct deposit.',
  },
];

const InstructionCard = ({ title, description, number }: Instruction & { number: number }) => (
  <Card variant="secondary">
    <Row p={2} gap={1.5} alignItems="flex-start">
      <FAQNumber number={number} />
      <Box flex={1} gap={0.5}>
        <Text.LabelRegular>{title}</Text.LabelRegular>
        <Text.ParagraphRegular color="qz-color-text-subtle">{description}</Text.ParagraphRegular>
      </Box>
    </Row>
  </Card>
);

/**
 * A caller can replace the built-in steps. The numbers come from the position in the list, so
 * index 0 shows 1 and reordering renumbers the cards. The minimum of 150 gives the carousel a
 * height before any card is measured, when the kept height is still 0; taller cards then raise it.
 */
export const LoanInstructions = ({
  instructions = INSTRUCTIONS,
}: {
  instructions?: Instruction[];
}) => (
  <Box pv={4}>
    <Box ph={2}>
      <CardTitle title="Same-day funding available" />
    </Box>
    <IntroCarousel
      data={instructions}
      accessibilityLabel="Steps of a loan"
      minHeight={150}
      renderItem={(instruction, index) => <InstructionCard {...instruction} number={index + 1} />}
    />
  </Box>
);
