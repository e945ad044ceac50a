/*
 * Draws a radio row and below it a box that carries the bottom border in either state, but holds
 * fields and an error only while the row is selected.
 */
import type { ReactNode } from 'react';
import { Box, ContentRowSelectable, Row, Text } from '~/component-library';

interface Props {
  label: string;
  isSelected: boolean;
  onSelect: () => void;
  /**
   * A type without fields may pass `false`, which renders nothing.
   */
  inputs?: ReactNode;
  /**
   * Can be the same text for all rows, since an unselected row ignores it; an empty text shows
   * nothing.
   */
  errorMessage?: string | undefined;
  /** The width of the bottom border. */
  bb?: number | undefined;
}

/** Shows one type of amount filter. Its fields appear once the user selects it. */
export const AmountFilterRow = ({
  label,
  isSelected,
  onSelect,
  inputs,
  errorMessage,
  bb = 1,
}: Props) => (
  <>
    <ContentRowSelectable
      input="radio"
      label={label}
      formProps={{ selected: isSelected, onPress: onSelect }}
    />
    <Box bb={bb} borderColor="qz-color-border-default" ph={2}>
      {isSelected && inputs && (
        <Row alignItems="flex-start" pb={2}>
          {inputs}
        </Row>
      )}
      {isSelected && errorMessage ? (
        <Box pb={2} accessibilityLiveRegion="polite">
          <Text.CaptionRegular align="center" color="qz-component-input-text-error">
            {errorMessage}
          </Text.CaptionRegular>
        </Box>
      ) : null}
    </Box>
  </>
);
