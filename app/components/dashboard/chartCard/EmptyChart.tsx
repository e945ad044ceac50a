import type { ReactNode } from 'react';
import { Box, Icon, Row, Spinner, Text } from '~/component-library';
import { CARD_HEIGHT } from './chartCardSizes';

interface Props {
  /** Describes what the chart will show. */
  text: string;
  /**
   * A button with which the user can add the missing data. Without one, a spinner shows that data
   * is being analyzed.
   */
  children?: ReactNode;
}

/** Fills a chart card that has no data yet. */
export const EmptyChart = ({ text, children }: Props) => (
  <Box height={CARD_HEIGHT} p={2}>
    <Box
      flex={1}
      alignItems="center"
      justifyContent="center"
      gap={2}
      ph={3}
      b={1}
      borderStyle="dashed"
      borderColor="qz-color-border-default"
      borderRadius="qz-dimension-border-radius-large"
    >
      <Icon name="timeline" color="qz-color-icon-default" />
      <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
        {text}
      </Text.ParagraphRegular>
      {children || (
        <Row alignItems="center" gap={3}>
          <Spinner size="small" accessibilityRole="none" />
          <Text.ParagraphRegular weight="medium">Analyzing data...</Text.ParagraphRegular>
        </Row>
      )}
    </Box>
  </Box>
);
