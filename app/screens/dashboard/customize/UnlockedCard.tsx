/*
 * Draws one row of the customize list, with a drag handle, the card's label and a switch. Dragging
 * is left to Sortable, while the arrow keys and the accessibility actions use the item's own
 * `moveUp` and `moveDown`. The row keeps no state, so its look follows the props.
 */
import { useRef } from 'react';
import { type HostInstance, Platform } from 'react-native';
import Sortable from 'react-native-sortables';
import { Box, Icon, Pressable, Row, Switch, Text } from '~/component-library';
import { getMoveActions } from '~/components/reorder/getMoveActions';
import { useMoveKeys } from '~/components/reorder/useMoveKeys';
import type { CardActions, CardItem } from './getCardActions';

interface Props {
  item: CardItem & CardActions;
  /**
   * Counted from 0, while the handle announces it from 1: position 0 with a count of 5 becomes 1
   * of 5.
   */
  position: number;
  count: number;
  isDragging?: boolean;
}

/**
 * A handle for dragging a card. In the browser, the user can also move the card with the arrow
 * keys.
 */
function Handle({ item, position, count, isDragging }: Props) {
  const handle = useRef<HostInstance>(null);
  const keys = useMoveKeys({
    frame: handle,
    index: position,
    moveEarlier: item.moveUp,
    moveLater: item.moveDown,
  });

  // The adjustable role and its values are set only on the web, where the handle works with the
  // arrow keys. The row itself gets the same two moves through `getMoveActions`.
  return (
    <Sortable.Handle>
      <Box
        ref={handle}
        p={2}
        {...keys}
        {...(Platform.OS === 'web' && {
          accessibilityRole: 'adjustable',
          accessibilityLabel: `Position of ${item.label}`,
          accessibilityHint: 'Move it with the up and down arrow keys',
          accessibilityValue: { min: 1, max: count, now: position + 1 },
        })}
      >
        <Icon name="menu" color={isDragging ? undefined : 'qz-color-icon-subtle'} />
      </Box>
    </Sortable.Handle>
  );
}

export function UnlockedCard(props: Props) {
  const { item, isDragging = false } = props;
  // The pressable area has the switch role and the checked state, so the inner `Switch` has the
  // role none to avoid a second switch inside the first. Both call `item.toggle`, so a press on
  // the label does the same as a press on the switch.
  return (
    <Row
      alignItems="center"
      color="qz-color-fill-default"
      b={2}
      borderColor={isDragging ? 'qz-color-border-bold' : 'transparent'}
      borderRadius="qz-dimension-border-radius-medium"
    >
      <Handle {...props} />
      <Pressable
        flex={1}
        flexDirection="row"
        alignItems="center"
        gap={1.5}
        pv={1.5}
        pr={2}
        accessibilityRole="switch"
        accessibilityLabel={item.label}
        accessibilityState={{ checked: item.isEnabled }}
        {...getMoveActions({ moveEarlier: item.moveUp, moveLater: item.moveDown })}
        onPress={item.toggle}
      >
        <Text.ParagraphLarge flex={1}>{item.label}</Text.ParagraphLarge>
        <Switch isToggled={item.isEnabled} onToggle={item.toggle} accessibilityRole="none" />
      </Pressable>
    </Row>
  );
}
