import { Icon, Pressable, Row } from '~/component-library';

interface Props {
  onDecreaseMonth: () => void;
  onIncreaseMonth: () => void;
}

// Each button's touch area ends halfway to the other button. If the areas overlapped, "Next Month"
// would get all presses between the buttons.
const PREVIOUS_SLOP = { top: 24, bottom: 24, left: 24, right: 12 };
const NEXT_SLOP = { top: 24, bottom: 24, left: 12, right: 12 };

export const CalendarNavigation = ({ onDecreaseMonth, onIncreaseMonth }: Props) => (
  <Row gap={3}>
    <Pressable
      actsAtOnce
      accessibilityRole="button"
      accessibilityLabel="Previous Month"
      hitSlop={PREVIOUS_SLOP}
      onPress={onDecreaseMonth}
    >
      <Icon name="chevronLeft" color="qz-color-icon-default" />
    </Pressable>
    <Pressable
      actsAtOnce
      accessibilityRole="button"
      accessibilityLabel="Next Month"
      hitSlop={NEXT_SLOP}
      onPress={onIncreaseMonth}
    >
      <Icon name="chevronRight" color="qz-color-icon-default" />
    </Pressable>
  </Row>
);
