import { Icon, type IconName, Pressable } from '~/component-library';

/** What stands in a card's corner: a button where there is something to do. */
export function useGetActionIcon(
  iconName: IconName | undefined,
  onPress: (() => void) | undefined,
  itemName = 'this item',
) {
  if (!iconName) return null;
  if (!onPress) return <Icon name={iconName} />;
  return (
    <Pressable
      accessibilityLabel={`Open Watchlist Options Menu for ${itemName}`}
      hitSlop={12}
      onPress={onPress}
    >
      <Icon name={iconName} />
    </Pressable>
  );
}
