/*
 * Shows a heading and three sharing benefits, each as an icon beside a short sentence.
 */
import { Box, Icon, Row, Text } from '~/component-library';

/**
 * The first item of each pair serves both as the icon name and as the React key, so no two pairs
 * may share it.
 */
const BENEFITS = [
  ['budget', 'Create a household budget'],
  ['note', 'Add notes and categorize joint expenses'],
  ['savings', 'Save for your future together'],
] as const;

export const AccountSharingBenefits = () => (
  <Box gap={1}>
    <Text.HeadingXXSmall accessibilityRole="header">Benefits include:</Text.HeadingXXSmall>
    {BENEFITS.map(([icon, text]) => (
      <Row key={icon} gap={1} alignItems="center">
        <Box width={32} height={32} alignItems="center" justifyContent="center">
          <Icon name={icon} />
        </Box>
        <Text.ParagraphRegular weight="medium" style={{ flexShrink: 1 }}>
          {text}
        </Text.ParagraphRegular>
      </Row>
    ))}
  </Box>
);
