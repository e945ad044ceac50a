import { Box, Row, Text } from '~/component-library';

/** The parts of a column in the spending charts, from top to bottom. */
export const SPEND_SERIES = [
  { key: 'subscriptions', label: 'Subscriptions', color: 'qz-color-data-secondary' },
  { key: 'bills', label: 'Bills + Utilities', color: 'qz-color-data-primary' },
] as const;

export const SpendLegend = () => (
  <Box gap={0.5}>
    {SPEND_SERIES.map(({ label, color }) => (
      <Row key={label} alignItems="center" gap={0.75}>
        <Box width={8} height={8} backgroundColor={color} />
        <Text.CaptionRegular color="qz-color-text-subtle">{label}</Text.CaptionRegular>
      </Row>
    ))}
  </Box>
);
