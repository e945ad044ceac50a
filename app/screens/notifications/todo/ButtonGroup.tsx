/*
 * Draws the footer of a card: a dashed line across the top and the buttons below it, side by side
 * at equal width, with a dashed line between neighbors.
 */
import { Fragment } from 'react';
import { Box, Pressable, Row, Text, type BoxProps } from '~/component-library';

export interface CardButton {
  /**
   * Also serves as the React key, so labels must differ within a group.
   */
  label: string;
  /**
   * Changes the text color and nothing else about the button.
   */
  isPrimary: boolean;
  onPress: () => void;
}

/**
 * Extends the touch area above and below the button: with the minimum height of 38 it is 5 + 38 +
 * 5 = 48 high.
 */
const HIT_SLOP = { top: 5, bottom: 5 };

/**
 * A dashed line. Android can dash a border only on all four sides of a box, so three of them are
 * hidden.
 */
const DashedRule = (size: BoxProps) => (
  <Box overflow="hidden" {...size}>
    <Box
      position="absolute"
      top={0}
      left={0}
      right={-4}
      bottom={-4}
      b={1}
      borderStyle="dashed"
      borderColor="qz-color-border-default"
    />
  </Box>
);

export const ButtonGroup = ({ buttons }: { buttons: CardButton[] }) => (
  <Box mt={1}>
    <DashedRule height={1} />
    <Row justifyContent="center">
      {buttons.map(({ label, isPrimary, onPress }, index) => (
        <Fragment key={label}>
          {index > 0 && <DashedRule width={1} />}
          <Pressable
            flex={1}
            minHeight={38}
            ph={1}
            justifyContent="center"
            hitSlop={HIT_SLOP}
            accessibilityLabel={label}
            onPress={onPress}
          >
            <Text.ParagraphRegular
              align="center"
              weight="demibold"
              color={isPrimary ? 'qz-color-text-semantic-success' : 'qz-color-text-subtle'}
            >
              {label}
            </Text.ParagraphRegular>
          </Pressable>
        </Fragment>
      ))}
    </Row>
  </Box>
);
