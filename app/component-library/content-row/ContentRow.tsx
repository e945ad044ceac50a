/*
 * Wraps the same row content in one of three ways. Without `onPress` it is a plain box; with it,
 * the whole row is one pressable. If the indicator can be pressed too, the row is split into a
 * pressable and a tail beside it, so that each reacts to its own presses.
 */
import type { AccessibilityRole, AccessibilityState } from 'react-native';
import { Pressable } from '../pressable/Pressable';
import { Box } from '../primitives/Box';
import { Row } from '../primitives/Row';
import { isPressableIndicator } from './isPressableIndicator';
import { RowContent, type RowContentProps, RowTail } from './RowContent';

export const ContentRowMetricsConfig = {
  defaults: ['border', 'contentPriority', 'logoWidth', 'descriptionPosition'],
  border: false,
  contentPriority: 'label',
  logoWidth: 'medium',
  descriptionPosition: 'bottom',
} as const;

export interface ContentRowProps extends RowContentProps {
  onPress?: (() => void) | null | undefined;
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
  accessibilityState?: AccessibilityState | undefined;
  /**
   * Used only if the row has an `onPress`; a plain box gets no role.
   */
  accessibilityRole?: AccessibilityRole | undefined;
  testID?: string | undefined;
}

/** The standard row for lists. */
export function ContentRow({
  onPress,
  accessibilityLabel,
  accessibilityHint,
  accessibilityState,
  accessibilityRole = 'button',
  testID,
  ...content
}: ContentRowProps) {
  // These props go to the element around the content. In a split row that is the inner pressable,
  // so the test id doesn't cover the indicator.
  const spoken = { accessibilityLabel, accessibilityHint, accessibilityState, testID };

  if (!onPress) {
    const isOneElement = Boolean(accessibilityLabel || accessibilityHint || accessibilityState);
    return (
      <Box accessible={isOneElement} {...spoken}>
        <RowContent {...content} />
      </Box>
    );
  }

  if (!isPressableIndicator(content.indicator)) {
    return (
      <Pressable accessibilityRole={accessibilityRole} onPress={onPress} {...spoken}>
        <RowContent {...content} />
      </Pressable>
    );
  }

  // The border belongs to the outer row here, so that it also runs below the indicator.
  return (
    <Row
      alignItems="center"
      pr={2}
      {...(content.border && { bb: 1, borderColor: 'qz-color-border-default' })}
    >
      <Pressable accessibilityRole={accessibilityRole} onPress={onPress} flex={1} {...spoken}>
        <RowContent {...content} isSplit />
      </Pressable>
      <RowTail indicator={content.indicator} spinner={content.spinner} />
    </Row>
  );
}
