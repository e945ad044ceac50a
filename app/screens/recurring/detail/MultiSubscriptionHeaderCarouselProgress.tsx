/*
 * Renders the dots and arrows that switch between several charges and the view of all of them
 * together. The parent owns the selected index: each press only reports a new one through
 * `selectSubscription`, and the dots follow when `activeItemIndex` changes.
 */
import { Icon, Pressable, Row } from '~/component-library';

interface Props {
  /**
   * The number of charges. There is one more dot than charges, because the last dot selects all
   * charges together.
   */
  numItems: number;
  /**
   * From 0 to `numItems`, where `numItems` stands for all charges together.
   */
  activeItemIndex: number;
  selectSubscription: (index: number) => void;
}

const DOT = { marginRight: 6 };
/**
 * The 3 points on each side fill the gap of 6 between two dots, so neighboring touch areas meet
 * without overlapping.
 */
const HIT_SLOP = { top: 16, bottom: 16, left: 3, right: 3 };

export function MultiSubscriptionHeaderCarouselProgress({
  numItems,
  activeItemIndex,
  selectSubscription,
}: Props) {
  // Limits a too large index to the last dot. The arrows wrap around: with 3 charges there are 4
  // positions, so going back from 0 gives (0 - 1 + 4) % 4 = 3. Without the added 4, the remainder
  // would be -1.
  const active = Math.min(activeItemIndex, numItems);
  // Adds arrow buttons, because the dots are too close together to press reliably.
  const step = (name: string, label: string, by: number) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      p={1.25}
      onPress={() => selectSubscription((active + by + numItems + 1) % (numItems + 1))}
    >
      <Icon name={name} />
    </Pressable>
  );
  return (
    <Row mv={-1} alignItems="center" justifyContent="center">
      {step('chevronLeft', 'Previous charge', -1)}
      <Row pl={0.75}>
        {Array.from({ length: numItems + 1 }, (_, index) => (
          <Pressable
            key={index}
            accessibilityRole="button"
            accessibilityLabel={
              index < numItems ? `Charge ${index + 1} of ${numItems}` : 'All charges together'
            }
            accessibilityState={{ selected: index === active }}
            width={8}
            height={8}
            borderRadius={4}
            backgroundColor={
              index === active
                ? 'qz-color-fill-bold'
                : 'qz-component-carouselPagination-fill-inactive'
            }
            hitSlop={HIT_SLOP}
            style={DOT}
            onPress={() => selectSubscription(index)}
          />
        ))}
      </Row>
      {step('chevronRight', 'Next charge', 1)}
    </Row>
  );
}
