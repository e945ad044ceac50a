/*
 * Turns a fixed list of benefits into a column of cards, each with an icon and a title above its
 * description.
 */
import { Box, Card, CardTitle, Icon, Row, Text } from '~/component-library';

/**
 * The icon doubles as the React key, so no two entries may share one. `as const` keeps the icon
 * names as literal types instead of widening them to `string`.
 */
const BENEFITS = [
  {
    icon: 'fees',
    title: 'No hidden fees',
    description:
      'Other lenders roll fees into a higher rate. Velmor Loans® is transparent about exactly what you pay.',
  },
  {
    icon: 'event',
    title: 'No early payoff penalties',
    description:
      'Pay extra each month, or pay your loan off early in full. There’s no extra charge.',
  },
  {
    icon: 'tag',
    title: 'Autopay rate discount',
    description: 'Choose autopay to earn a discount on your rate, and save both money and time.',
  },
] as const;

/**
 * Only the card at index 0 carries the heading; for the others the expression gives `false`.
 */
export const Benefits = () => (
  <Box ph={2} pt={4} gap={1.5}>
    {BENEFITS.map(({ icon, title, description }, index) => (
      <Card key={icon} variant="secondary" title={index === 0 && <CardTitle title="Benefits" />}>
        <Box p={2} gap={1}>
          <Row gap={1.5} alignItems="center">
            <Icon name={icon} />
            <Text.LabelRegular flex={1}>{title}</Text.LabelRegular>
          </Row>
          <Text.ParagraphRegular color="qz-color-text-subtle">{description}</Text.ParagraphRegular>
        </Box>
      </Card>
    ))}
  </Box>
);
