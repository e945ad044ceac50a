/*
 * Renders the summary card of a credit factor as a bulleted list. The optional assessment adds a
 * chip to the heading and gives its color to the bullets; without it, there is no chip and the
 * bullets are neutral.
 */
import type { ReactNode } from 'react';
import { Box, Card, Chip, type ColorName, Icon, Row, Text } from '~/component-library';
import type { CreditFactorAssessment } from '~/models/credit/grades/CreditFactorAssessment';

export interface SummaryListItem {
  label?: string;
  description: ReactNode;
}

function ListItem({
  label,
  description,
  bulletColor,
}: SummaryListItem & { bulletColor: ColorName }) {
  const text = (
    <Text.ParagraphRegular color="qz-color-text-subtle">{description}</Text.ParagraphRegular>
  );
  // With a label, the bullet is centered on the label and the description goes below, indented.
  // Without one, the description itself sits beside the bullet, which is aligned to the top so
  // that it stays at the first line of a longer text.
  return (
    <Box gap={0.5}>
      <Row gap={2} alignItems={label ? 'center' : 'flex-start'}>
        <Box
          width={8}
          height={8}
          mt={label ? 0 : 0.75}
          borderRadius="qz-dimension-border-radius-round"
          backgroundColor={bulletColor}
        />
        <Box flex={1}>
          {label ? <Text.Tracked color="qz-color-text-default">{label}</Text.Tracked> : text}
        </Box>
      </Row>
      {!!label && <Box ml={3}>{text}</Box>}
    </Box>
  );
}

interface Props {
  assessment?: CreditFactorAssessment;
  /**
   * Accepts false and null so that callers can write conditions inline. Skipped items still count
   * in the index used as the key, so later items keep their keys when one appears or disappears.
   */
  listItems: readonly (SummaryListItem | false | null)[];
}

export const SummaryCard = ({ assessment, listItems }: Props) => (
  <Card>
    <Box p={2.5} gap={3}>
      <Row alignItems="center" gap={1}>
        <Icon name="description" />
        <Text.LabelSmall flex={1} weight="medium" accessibilityRole="header">
          Summary
        </Text.LabelSmall>
        {assessment && <Chip label={assessment.label} variant={assessment.chipVariant} />}
      </Row>
      {listItems.map(
        (item, index) =>
          item && (
            <ListItem
              key={index}
              {...item}
              bulletColor={assessment?.color ?? 'qz-color-fill-bold'}
            />
          ),
      )}
    </Box>
  </Card>
);
